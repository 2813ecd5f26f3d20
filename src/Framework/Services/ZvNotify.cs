using System.Collections.Generic;
using java.io;
using zorva.vessa.system.notification.ui;
using zorva.vessa.util;

namespace zorva.framework.system;

/// <summary>The messages that a phone shows while the game is away. Some bring the player something.</summary>
public class ZvNotify : NotifyManager, IZorvaServiceData
{
	/// <summary>Texts about what came with messages.</summary>
	protected List<string> notifyBonus_ = [];

	public ZvNotify() => instance_ = this;

	public virtual string TAG => "NOTIFY";

	public virtual void Init() => notifyBonus_ = [];

	public virtual void Finish()
	{
	}

	public virtual void LoadSystem(byte[] data)
	{
	}

	public virtual byte[] WriteSystem() => [];

	public virtual void NewGame(bool take) => notifyBonus_.Clear();

	public virtual void LoadGame(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		notifyBonus_ = [.. StreamUtil.ReadArray<string[]>(stream, 4) ?? []];
	}

	public virtual byte[] WriteGame()
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteArray(os, notifyBonus_.ToArray(), 4);
		return os.ToByteArray();
	}

	/// <summary>Has the service hand over what came with a message.</summary>
	/// <param name="data">As <see cref="Gift.Data"/>.</param>
	public void AddPushGift(string data) => ZvZorvaService.GetInstance().AddGift(Gift.Creators.Push, data);
}
