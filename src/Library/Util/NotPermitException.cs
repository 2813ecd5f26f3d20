using System;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>The system denied something that the game needs; the display message says what to permit.</summary>
public class NotPermitException : ZorvaException
{
	/// <summary>Every other value stands for all permissions.</summary>
	public enum PermissionType
	{
		Storage,
	}

	private readonly PermissionType type_;

	public NotPermitException(PermissionType type, string message, string displayMessage, Exception exception)
		: base(message, displayMessage, exception) =>
		type_ = type;

	public NotPermitException(PermissionType type, string message, Exception exception)
		: this(type, message, Language.LT(Instruction(type)) + "<br>" + message, exception)
	{
	}

	public PermissionType Type => type_;

	public override string ToString() => InnerException?.ToString() ?? base.ToString();

	private static string Instruction(PermissionType type) => type == PermissionType.Storage
		? "権限：ストレージを許可して起動し直してください。<br>※ゲームの保存に必要となります。"
		: "アプリの設定画面から「アプリの権限」をすべてオンにして再起動して下さい。";
}
