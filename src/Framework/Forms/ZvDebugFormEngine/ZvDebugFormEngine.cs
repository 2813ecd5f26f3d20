using System.Collections.Generic;
using System.Linq;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>
/// A menu for developers. In each draw its form says anew which rows there are, so they can follow whatever they show. The menu
/// remembers for each set of rows where the developer was.
/// </summary>
public partial class ZvDebugFormEngine : FormEngine
{
	private readonly List<Record> records_ = [];

	/// <summary>The numbers of rows that nobody else keeps, by their names.</summary>
	private readonly Dictionary<string, int> indexTable_ = [];

	/// <summary>The chosen row and the first one in view, by the names of all rows.</summary>
	private readonly Dictionary<string, (int Select, int Scroll)> pageTable_ = [];

	/// <summary>The names of the rows that were drawn last.</summary>
	private string pageKey_ = "";
	private int select_;
	private ScrollComponent scroll_;

	public delegate void OnClickDelegate();

	public delegate void OnClickIndexDelegate(int index);

	public delegate void OnIndexChangedDelegate(int index);

	public delegate long GetValueDelegate();

	public delegate void SetValueDelegate(long value);

	/// <summary>The name of the chosen row; null without one.</summary>
	public string Current => select_ >= 0 && select_ < records_.Count ? records_[select_].Name : null;

	public int CurrentIndex => select_;

	/// <summary>The index of a row of that name; 0 for one that was never there.</summary>
	public int this[string name]
	{
		get => GetIndex(name);
		set => SetIndex(name, value);
	}

	public int GetIndex(string name) => indexTable_.GetValueOrDefault(name);

	public void SetIndex(string name, int index) => indexTable_[name] = index;

	public void AddButton(string name, OnClickDelegate onClick) => records_.Add(new Record(name) { OnClick = onClick });

	/// <param name="labels">One for each column; the first is the row's name.</param>
	public void AddLabel(params string[] labels) => records_.Add(new Record(labels[0]) { Labels = labels });

	/// <summary>Adds a row that goes through some entries.</summary>
	/// <param name="indexName">The present entry.</param>
	/// <param name="maximum">How many there are.</param>
	/// <param name="onIndexChanged">May be null.</param>
	public void AddIndex(string name, string indexName, long maximum, OnIndexChangedDelegate onIndexChanged) =>
		AddIndexButton(name, indexName, maximum, null, Keep(name, onIndexChanged), null);

	/// <inheritdoc cref="AddIndex(string, string, long, OnIndexChangedDelegate)"/>
	/// <param name="getter">Null if the menu keeps the index itself.</param>
	/// <param name="setter">Null if the menu keeps the index itself.</param>
	public void AddIndex(string name, string indexName, long maximum, GetValueDelegate getter, SetValueDelegate setter) =>
		AddIndexButton(name, indexName, maximum, getter, setter, null);

	/// <summary>Adds a row that goes through some entries, and does something with the present one.</summary>
	/// <inheritdoc cref="AddIndex(string, string, long, GetValueDelegate, SetValueDelegate)"/>
	public void AddIndexButton(
		string name, string indexName, long maximum, GetValueDelegate getter, SetValueDelegate setter, OnClickIndexDelegate onClick)
	{
		getter ??= () => GetIndex(name);
		records_.Add(new Record(name)
		{
			Style = Styles.Index,
			Value = indexName,
			Maximum = maximum,
			GetValue = getter,
			SetValue = setter ?? Keep(name, null),
			OnClick = onClick == null ? null : () => onClick((int)getter()),
		});
	}

	/// <summary>Adds a row that counts up and down.</summary>
	/// <param name="valueName">The present number in words, as nothing else shows it.</param>
	public void AddValue(
		string name, string valueName, long minimum, long maximum, long increment, GetValueDelegate getter, SetValueDelegate setter) =>
		AddValueButton(name, valueName, minimum, maximum, increment, getter, setter, null);

	/// <inheritdoc cref="AddValue"/>
	public void AddValueButton(
		string name, string valueName, long minimum, long maximum, long increment, GetValueDelegate getter, SetValueDelegate setter,
		OnClickDelegate onClick) =>
		records_.Add(new Record(name)
		{
			Style = Styles.Value,
			Value = valueName,
			Minimum = minimum,
			Maximum = maximum,
			Increment = increment,
			GetValue = getter,
			SetValue = setter,
			OnClick = onClick,
		});

	public override void PostInit()
	{
		scroll_ = Form.AddComponent(
			new ScrollComponent("debug_scroll", ScrollComponent.Orientations.Vertical, ScrollComponent.ScrollStyles.ScrollBar, 0, 100, 10),
			UIComponent.DisplayModes.Float, 0);
		pageTable_.Clear();
		ZvGamePad.GetInstance().CloseDebugPanel();
	}

	public override void PreFinish() => ZvGamePad.GetInstance().ShowDebugPanel();

	public override bool PreUpdate()
	{
		Canvas canvas = Canvas.GetInstance();
		if (records_.Count == 0)
			return true;
		if (canvas.CheckKeyRepeat(Canvas.KEY_UP))
			select_ = (select_ + records_.Count - 1) % records_.Count;
		else if (canvas.CheckKeyRepeat(Canvas.KEY_DOWN))
			select_ = (select_ + 1) % records_.Count;
		if (select_ < 0 || select_ >= records_.Count)
			return true;
		Record record = records_[select_];
		if (canvas.CheckKeyRepeat(Canvas.KEY_LEFT))
			record.Change(-1);
		if (canvas.CheckKeyRepeat(Canvas.KEY_RIGHT))
			record.Change(1);
		if (record.OnClick != null && canvas.GetKeyPulse(Canvas.KEY_SELECT))
		{
			(noticeText_, noticeWait_) = (record.Name, NOTICE_DRAWS);
			record.OnClick();
		}
		return true;
	}

	public override TouchValue GetTouchValue(int type, int index) => type == ZvGameView.VALUE_SELECT ? select_ : TouchValue.Empty;

	public override bool SetTouchValue(int type, int value)
	{
		if (type != ZvGameView.VALUE_SELECT)
			return false;
		select_ = value;
		return true;
	}

	private SetValueDelegate Keep(string name, OnIndexChangedDelegate onIndexChanged) => index =>
	{
		SetIndex(name, (int)index);
		onIndexChanged?.Invoke((int)index);
	};

	/// <summary>Goes back to where the developer was among these rows.</summary>
	private void FindPage()
	{
		string key = string.Concat(records_.Select(record => record.Name + ","));
		if (key == pageKey_)
			return;
		if (pageKey_ != "")
			pageTable_[pageKey_] = (select_, scroll_.Value);
		pageKey_ = key;
		if (key == "")
		{
			scroll_.Reset();
			select_ = 0;
		}
		else if (pageTable_.TryGetValue(key, out (int Select, int Scroll) page))
			(select_, scroll_.Value) = page;
		noticeText_ = null;
	}
}
