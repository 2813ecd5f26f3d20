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

	/// <summary>What a backup has taken the place of. A newer or mended game may still be able to read it.</summary>
	private const string REPLACED = "_replaced";

	public static bool IsSupportsBackup() => Config.APPLI_TYPE is Config.APPLITYPE_ANDROID or Config.APPLITYPE_IPHONE;

	public static string GetBackupFileName(int rsId, int rcId) => GetCopyName(rsId, rcId, BACKUP);

	/// <summary>Copies a record that is whole and has something in it.</summary>
	/// <returns>False when there is none, or when this build keeps no backups.</returns>
	public static bool Backup(int rsId, int rcId)
	{
		if (ReadWhole(rsId, GetFileName(rsId, rcId)) is not { } file)
			return false;
		OpenRecordStore(rsId).storage_.Write(GetBackupFileName(rsId, rcId), file);
		return true;
	}

	/// <summary>Deletes a record's backup, and what one has taken the place of.</summary>
	public static void DeleteBackup(int rsId, int rcId)
	{
		OpenRecordStore(rsId).storage_.Delete(GetBackupFileName(rsId, rcId));
		OpenRecordStore(rsId).storage_.Delete(GetCopyName(rsId, rcId, REPLACED));
	}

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

	/// <summary>Puts a backup that is whole in the place of its record, and removes it. What the record held is kept under another name.</summary>
	/// <returns>False when there is none.</returns>
	public static bool Restore(int rsId, int rcId)
	{
		if (ReadWhole(rsId, GetBackupFileName(rsId, rcId)) is not { } file)
			return false;
		Storage storage = OpenRecordStore(rsId).storage_;
		string record = GetFileName(rsId, rcId);
		if (storage.Read(record) is { Length: > 0 } replaced)
			storage.Write(GetCopyName(rsId, rcId, REPLACED), replaced);
		storage.Write(record, file);
		storage.Delete(GetBackupFileName(rsId, rcId));
		return true;
	}

	/// <summary>Does an error of a reader mean that what it read is damaged?</summary>
	public static bool IsDamage(Exception error) =>
		error is not (OperationCanceledException or ThreadInterruptedException or PackageException or NewerRecordException);

	/// <summary>
	/// Hands a record to its reader. If the record is damaged or the reader fails, the backup is read instead, and takes the record's
	/// place once that has worked. Without a backup the error goes to the caller.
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
		if (ReadWhole(rsId, GetBackupFileName(rsId, rcId)) is not { } backup || ask && !AskToGoBack())
		{
			ExceptionDispatchInfo.Throw(error);
			return;
		}
		read(OpenRecordStore(rsId).GetContent(backup));
		Restore(rsId, rcId);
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
		catch (Exception e) when (IsDamage(e) && ExistBackup(rsId, rcId))
		{
			return e;
		}
	}

	private static bool AskToGoBack() =>
		Dialog.Show(Dialog.DIALOG_YESNO, "ｴﾗｰ", "ロードに失敗しました\n１つ前のデータへ戻しますか？") == Dialog.BUTTON_YES;

	private static string GetCopyName(int rsId, int rcId, string kind)
	{
		string name = GetFileName(rsId, rcId);
		int dot = name.LastIndexOf('.');
		return name.Insert(dot < 0 ? name.Length : dot, kind);
	}

	/// <summary>A file as it is stored. Null when it is damaged or has nothing in it, or when this build keeps no backups.</summary>
	private static byte[] ReadWhole(int rsId, string name)
	{
		if (!IsSupportsBackup())
			return null;
		RecordStore store = OpenRecordStore(rsId);
		byte[] file = store.storage_.Read(name);
		return file is null or [] || store.GetContent([.. file]) is null or [] ? null : file;
	}
}
