using System;
using System.Collections.Generic;
using java.io;
using zorva.framework.form;
using zorva.vessa.ui;

namespace zorva.framework.data;

/// <summary>
/// A row of a data table. A derived class declares the table's columns as fields, in the order of the table; behind them
/// come fields that only change during play, from the first with a <c>NoColumn</c> on.
/// </summary>
public abstract partial class BaseData : IBaseData
{
	protected int _id_;
	protected int _sort_;
	protected string _name_;
	protected long _flag_;
	protected bool _new_;
	protected bool _read_;

	/// <summary>Rows whose "new" mark goes when a form closes.</summary>
	public static Dictionary<BaseData, FormBase> AlreadyRead { get; } = [];

	public virtual int id_
	{
		get => _id_;
		set => _id_ = value;
	}

	public virtual int sort_
	{
		get => _sort_;
		set => _sort_ = value;
	}

	public virtual string name_
	{
		get => _name_;
		set => _name_ = value;
	}

	public virtual long flag_
	{
		get => _flag_;
		set => _flag_ = value;
	}

	public virtual bool new_
	{
		get => _new_;
		set => _new_ = value;
	}

	public virtual bool read_
	{
		get => _read_;
		set
		{
			if (_new_ && !_read_ && !AlreadyRead.ContainsKey(this))
			{
				FormManager forms = FormManager.GetInstance();
				FormBase current = forms.GetCurrentForm();
				if (current == forms.Back)
					_new_ = false;
				else
					AlreadyRead[this] = current;
			}
			_read_ = value;
		}
	}

	/// <summary>What the row's class tells of its table.</summary>
	public DataFormat GetFormatCache() => Table.Format;

	/// <summary>All rows of a class, by id; null when it has no table.</summary>
	public static BaseData[] GetDataList(Type type) => DataManager.FindTable(type)?.Rows;

	public virtual bool Check(long bit) => (_flag_ & bit) != 0;

	/// <summary>A game begins or is about to be loaded.</summary>
	public virtual void NewGame() => OnNewGame();

	/// <summary>Sets the fields that only change during play back to what they were when the table was loaded.</summary>
	public virtual void SetInitialValues() => Table.SetInitialValues(this);

	/// <summary>Sets back what the class knows better than <see cref="SetInitialValues"/>.</summary>
	public virtual void OnNewGame()
	{
	}

	/// <summary>The row was read. The cursor stands behind the last cell that was taken.</summary>
	public virtual void OnLoad(DataPointer p)
	{
	}

	/// <summary>Writes what a saved game keeps of the row beside the fields of its format.</summary>
	public virtual void OnSerialize(OutputStream stream)
	{
	}

	public virtual void OnDeserialize(InputStream stream)
	{
	}

	public virtual int GetTiming() => -1;

	public virtual bool CheckTerm() => false;

	public virtual bool CheckNotFind() => false;

	/// <summary>Asked once.</summary>
	public abstract DataFormat GetFormat();

	internal abstract DataTable Table { get; }
}
