using System;
using System.Runtime.ExceptionServices;
using System.Threading;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.io;

// A second copy of a record, as it was when it was last read without an error.
public partial class RecordStore
{
	private const string BACKUP = "_backup";

	public static bool IsSupportsBackup() => Config.APPLI_TYPE is Config.APPLITYPE_ANDROID or Config.APPLITYPE_IPHONE;

	public static string GetBackupFileName(int rsId, int rcId)
	{
		string name = GetFileName(rsId, rcId);
		int dot = name.LastIndexOf('.');
		return name.Insert(dot < 0 ? name.Length : dot, BACKUP);
	}

	/// <summary>Copies a record that is whole and has something in it.</summary>
	/// <returns>False when there is none, or when this build keeps no backups.</returns>
	public static bool Backup(int rsId, int rcId) => Copy(rsId, GetFileName(rsId, rcId), GetBackupFileName(rsId, rcId));

	public static void DeleteBackup(int rsId, int rcId) => OpenRecordStore(rsId).storage_.Delete(GetBackupFileName(rsId, rcId));

	public static bool ExistBackup(int rsId, int rcId) =>
		IsSupportsBackup() && OpenRecordStore(rsId).storage_.Exists(GetBackupFileName(rsId, rcId));

	/// <summary>The content of a record or of its backup. A file that has lost all its bytes is damaged, too.</summary>
	/// <returns>Null when there is no such file.</returns>
	public static byte[] Find(int rsId, int rcId, bool backup)
	{
		RecordStore store = OpenRecordStore(rsId);
		string name = backup ? GetBackupFileName(rsId, rcId) : GetFileName(rsId, rcId);
		return store.storage_.Read(name) is { } file ? store.GetContent(file) ?? throw Damaged(name) : null;
	}

	/// <summary>Puts a backup that is whole in the place of its record, and removes it.</summary>
	/// <returns>False when there is none.</returns>
	public static bool Restore(int rsId, int rcId)
	{
		string backup = GetBackupFileName(rsId, rcId);
		bool restored = Copy(rsId, backup, GetFileName(rsId, rcId));
		if (restored)
			OpenRecordStore(rsId).storage_.Delete(backup);
		return restored;
	}

	/// <summary>
	/// Hands a record to its reader. If the record is damaged or the reader fails, the backup takes the record's place and is
	/// read instead. Without a backup the error goes to the caller.
	/// </summary>
	/// <param name="rsId">The store.</param>
	/// <param name="rcId">The record.</param>
	/// <param name="read">Gets the content; after an error once more.</param>
	/// <param name="ask">Does the player decide whether to go back? If not, he is told afterwards.</param>
	public static void Load(int rsId, int rcId, Action<byte[]> read, bool ask)
	{
		if (TryRead(rsId, rcId, read) is not { } error)
			return;
		Log.Error("Load " + GetFileName(rsId, rcId), error);
		if (ask && !AskToGoBack() || !Restore(rsId, rcId))
			ExceptionDispatchInfo.Throw(error);
		read(ReadRecord(rsId, rcId));
		if (!ask)
			Dialog.Show(Dialog.DIALOG_WARNING, "ｴﾗｰ", "セーブデータが壊れていたため<br>１つ前のデータに戻しました");
	}

	/// <returns>
	/// What is wrong with a record that has a backup. A file that can't be read now is no reason to replace it, nor is one of the
	/// game's own that is missing.
	/// </returns>
	private static Exception TryRead(int rsId, int rcId, Action<byte[]> read)
	{
		byte[] data;
		try
		{
			data = ReadRecord(rsId, rcId);
		}
		catch (IllegalFileException e) when (ExistBackup(rsId, rcId))
		{
			return e;
		}
		try
		{
			read(data);
			return null;
		}
		catch (Exception e) when (e is not (OperationCanceledException or ThreadInterruptedException or PackageException) && ExistBackup(rsId, rcId))
		{
			return e;
		}
	}

	private static bool AskToGoBack() =>
		Dialog.Show(Dialog.DIALOG_YESNO, "ｴﾗｰ", "ロードに失敗しました\n１つ前のデータへ戻しますか？") == Dialog.BUTTON_YES;

	private static bool Copy(int rsId, string from, string to)
	{
		if (!IsSupportsBackup())
			return false;
		RecordStore store = OpenRecordStore(rsId);
		byte[] file = store.storage_.Read(from);
		if (file is null or [] || store.GetContent([.. file]) is null or [])
			return false;
		store.storage_.Write(to, file);
		return true;
	}
}
