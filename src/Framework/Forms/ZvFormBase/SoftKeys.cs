using System;
using System.Collections.Generic;
using zorva.vessa.ui;

namespace zorva.framework.form;

// Each type and each state of a form has words for the soft keys.
public partial class ZvFormBase
{
	/// <summary>The settings of each class of forms.</summary>
	private static readonly Dictionary<Type, (List<Setting> Types, List<Setting> States)> stateSettings_ = [];

	/// <param name="SoftL">Number of the word on the left soft key.</param>
	/// <param name="SoftR">Number of the word on the right soft key.</param>
	/// <param name="Show">Does the pad show the soft keys?</param>
	/// <param name="Option">Whatever the form's own code needs.</param>
	public sealed record Setting(int SoftL, int SoftR, bool Show, int[] Option);

	/// <summary>The setting of the state, or else of the type; null without either.</summary>
	public Setting CurrentSetting => StateSetting ?? TypeSetting;

	public Setting TypeSetting => Find(GetSettings().Types, type_);

	public Setting StateSetting => Find(GetSettings().States, state_);

	/// <summary>A new type of a class of forms. The parameters are those of <see cref="Setting"/>.</summary>
	public static Id Type<TForm>(int softL, int softR, params int[] option)
		where TForm : ZvFormBase =>
		Type<TForm>(softL, softR, true, option);

	/// <inheritdoc cref="Type{TForm}(int, int, int[])"/>
	public static Id Type<TForm>(int softL, int softR, bool show, params int[] option)
		where TForm : ZvFormBase =>
		Regist(typeof(TForm), GetSettings(typeof(TForm)).Types, new Setting(softL, softR, show, option));

	/// <summary>A new state of a class of forms. The parameters are those of <see cref="Setting"/>.</summary>
	public static Id State<TForm>(int softL, int softR, params int[] option)
		where TForm : ZvFormBase =>
		State<TForm>(softL, softR, true, option);

	/// <inheritdoc cref="State{TForm}(int, int, int[])"/>
	public static Id State<TForm>(int softL, int softR, bool show, params int[] option)
		where TForm : ZvFormBase =>
		Regist(typeof(TForm), GetSettings(typeof(TForm)).States, new Setting(softL, softR, show, option));

	public void ChangeState(Id state)
	{
		if (state_ == state)
			return;
		int before = state_;
		state_ = state;
		OnChangeState(before);
	}

	/// <summary>Shows the words that the form has at present.</summary>
	public void UpdateSoftLabel()
	{
		int softL = ZvSoftLabel.NONE.Id;
		int softR = ZvSoftLabel.NONE.Id;
		int softM = ZvSoftLabel.EMPTY.Id;
		if (ThreadState != ThreadController.States.None || Engine.ThreadState != ThreadController.States.None)
		{
			ThreadController thread = ThreadState == ThreadController.States.Running ? Thread : Engine.Thread;
			if (thread?.State == ThreadController.States.Running && thread.Setting.Interruption)
				softR = ZvSoftLabel.MODORU.Id;
		}
		else
		{
			if (CurrentSetting is { } setting)
				(softL, softR) = (setting.SoftL, setting.SoftR);
			if (!Engine.CustomSoft)
				AskEngine(ref softL, ref softR);
		}
		OnUpdateSoftLabel(ref softL, ref softR);
		OnUpdateSoftLabel(ref softL, ref softR, ref softM);
		SetSoftLabel(softL, softR, softM, ZvSoftLabel.EMPTY.Id);
	}

	/// <summary>Shows words by their numbers.</summary>
	public void SetSoftLabel(int left, int right, int soft3, int soft4) =>
		SetSoftLabel(ZvSoftLabel.Get(left).Name, ZvSoftLabel.Get(right).Name, ZvSoftLabel.Get(soft3).Name, ZvSoftLabel.Get(soft4).Name);

	/// <summary>Changes the words, by their numbers.</summary>
	protected virtual void OnUpdateSoftLabel(ref int softL, ref int softR)
	{
	}

	/// <inheritdoc cref="OnUpdateSoftLabel(ref int, ref int)"/>
	protected virtual void OnUpdateSoftLabel(ref int softL, ref int softR, ref int softM)
	{
	}

	protected virtual void OnChangeState(int before)
	{
	}

	private void AskEngine(ref int softL, ref int softR)
	{
		SoftButton left = null;
		SoftButton right = null;
		Engine.GetSoftLabels(ref left, ref right);
		softL = left?.Id ?? softL;
		softR = right?.Id ?? softR;
	}

	/// <summary>Those of the form's own class, or of the next one that it derives from and that has any.</summary>
	private (List<Setting> Types, List<Setting> States) GetSettings()
	{
		for (Type type = GetType(); type != typeof(FormBase); type = type.BaseType)
		{
			if (stateSettings_.TryGetValue(type, out (List<Setting> Types, List<Setting> States) settings))
				return settings;
		}
		return default;
	}

	private static (List<Setting> Types, List<Setting> States) GetSettings(Type form)
	{
		if (!stateSettings_.TryGetValue(form, out (List<Setting> Types, List<Setting> States) settings))
			stateSettings_[form] = settings = ([], []);
		return settings;
	}

	private static Id Regist(Type form, List<Setting> settings, Setting setting)
	{
		settings.Add(setting);
		return new Id(settings.Count - 1, form);
	}

	private static Setting Find(List<Setting> settings, int id) => id >= 0 && id < settings?.Count ? settings[id] : null;
}
