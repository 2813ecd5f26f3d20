/*
 * Checks how saves are packed, sent to the support and put back, first directly through SendSave
 * and RecvData, then through the form with its buttons and dialogs. Write and Read turn records
 * into single letters, so a whole store can be compared as one short string. The answers to
 * dialogs are queued before a Tap, and StepUntil then runs frames until all are used up. For the
 * full way a local server plays the support.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Text;
using System.Threading;
using Library.Tests;
using Xunit;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.system;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests;

/// <summary>Saves on their way to the support and back.</summary>
public sealed class SupportTest : ViewTest
{
	/// <summary>
	/// What SendSave returns while there are no records. Packed records follow directly behind it.
	/// </summary>
	private static readonly byte[] EMPTY = [0x73, 0x61, 0x76, 0x65, 0x30, 0x02, 0xFF];

	[Fact]
	public void SavesComeBackUnderTheirNumbers()
	{
		Assert.Equal(EMPTY, ZvSpFormEngine.SendSave());
		Write("a", null, "b");
		byte[] saves = ZvSpFormEngine.SendSave();
		// Each record is its length in four bytes, highest first, and then its content. The
		// missing record 1 is packed with length 0, which keeps "b" at number 2.
		Assert.Equal([.. EMPTY, 0, 0, 0, 1, (byte)'a', 0, 0, 0, 0, 0, 0, 0, 1, (byte)'b'], saves);

		Write("c", "d", "e", "f");
		ZvSpFormEngine.RecvData(saves);
		// Record 1 came with length 0 and record 3 not at all, so both keep what they had.
		Assert.Equal("a d b f", Read());
		ZvSpFormEngine.RecvData(EMPTY);
		ZvSpFormEngine.RecvData("no saves"u8.ToArray());
		// Neither a save without records nor data with a wrong beginning changes anything.
		Assert.Equal("a d b f", Read());
	}

	/// <summary>Two saves, of which the second is damaged or can't be written.</summary>
	[Theory]
	[InlineData(new byte[] { 0, 0, 0, 2, 1 }, false)]
	[InlineData(new byte[] { 255, 255, 255, 255 }, false)]
	[InlineData(new byte[] { 0, 0, 0, 1, 1 }, true)]
	public void SavesAreTakenAllOrNot(byte[] second, bool full)
	{
		Write("a", "b");
		int writes = 0;
		// Only the second write fails. Later ones work again, so the first record can be put back
		// to "a".
		if (full)
			machine_.Files.Writing = (_, bytes) => ++writes == 2 ? throw new IOException("The disk is full") : bytes;
		Assert.ThrowsAny<Exception>(() => ZvSpFormEngine.RecvData([.. EMPTY, 0, 0, 0, 1, 9, .. second]));
		Assert.Equal("a b", Read());
	}

	[Fact]
	public void WithoutAServerThePlayerIsToldSo()
	{
		Show();
		WindowPictures.Show();
		PlayerPrefs.SetString("@ZVW_ERROR", "report");
		ZvSpFormEngine.Show();
		machine_.Step(3);
		Assert.Contains("全てのデータを送信1k", machine_.DrawnText);
		machine_.Dialogs.Answer("はい");
		machine_.Dialogs.Answer("了解");
		Tap("全てのデータを送信");
		StepUntil(() => machine_.Dialogs.Unused == 0);
		Assert.Equal("接続先のサーバーが設定されていません", machine_.Dialogs.Shown[^1].Text);
		// The report wasn't delivered, so it is kept for another try.
		Assert.Equal("report", PlayerPrefs.GetString("@ZVW_ERROR"));
		machine_.Step(2);
		Assert.Contains("全てのデータを送信", machine_.DrawnText);

		machine_.Dialogs.Enter("save");
		machine_.Dialogs.Answer("了解");
		Tap("お問合せコードを入力");
		StepUntil(() => machine_.Dialogs.Unused == 0);
		// The last dialog is the message, so the entry is the one before it.
		Assert.Equal("サポート専用\nお問合せｺｰﾄﾞを入力して下さい", machine_.Dialogs.Shown[^2].Title);
	}

	[Fact]
	public void TheSupportGetsTheSavesAndSendsOthersBack()
	{
		using LoopbackServer server = new();
		(Config.SUPPORT_SERVER, Config.POST_MARK, Config.DEBUG) = (server.Url, false, false);
		byte[] mended = [.. EMPTY, 0, 0, 0, 1, (byte)'m'];
		// The form asks for the size first and then for the data from position 0. Uploads and the
		// deletion just get OK.
		server.Answering = request => request.Address switch
		{
			var address when address.Contains("&size=1") => Encoding.ASCII.GetBytes(mended.Length.ToString()),
			var address when address.Contains("&pos=0") => mended,
			_ => "OK"u8.ToArray(),
		};
		Show();
		// The start saves the settings as the first record.
		StepUntil(ZvZorvaService.GetInstance().IsStart);
		machine_.Step();
		Write("a", "b");
		byte[] saves = ZvSpFormEngine.SendSave();
		WindowPictures.Show();
		ZvSpFormEngine.Show();
		machine_.Step(3);
		machine_.Dialogs.Answer("はい");
		machine_.Dialogs.Answer("了解");
		Tap("全てのデータを送信");
		StepUntil(() => machine_.Dialogs.Unused == 0);
		Assert.Equal(saves, server.Requests.Last().Body);

		machine_.Step(2);
		machine_.Dialogs.Enter("AB12");
		machine_.Dialogs.Answer("了解");
		Tap("お問合せコードを入力");
		StepUntil(() => machine_.Dialogs.Unused == 0);
		// The support sent only record 0, so "b" stays in record 1.
		Assert.Equal("m b", Read());
		// The file is deleted on the server last, after its saves have been fetched.
		Assert.Contains("&delete=AB12.bin", server.Requests.Last().Address);
	}

	[Fact]
	public void AfterAnErrorTheGameEndsWithTheForm()
	{
		Show();
		WindowPictures.Show();
		ZvSpFormEngine.Show(new IllegalFileException("lost"));
		machine_.Step(3);
		Assert.Contains("エラー情報を送信", machine_.DrawnText);
		Assert.Contains(nameof(IllegalFileException), machine_.DrawnText);
		ZvSoftLabel.MODORU.Push();
		machine_.Step(2);
		// Opened with an error, the form leaves no game to go back to, so closing it ends the
		// program.
		Assert.True(IApplication.GetCurrentApp().IsTermination());
	}

	/// <summary>
	/// Stores the first letter of each text under its position. A null leaves its number untouched.
	/// </summary>
	private static void Write(params string?[] records)
	{
		foreach ((int number, string? text) in records.Index())
		{
			if (text != null)
				RecordStore.WriteRecord(0, number, [(byte)text[0]]);
		}
	}

	private static string Read() => string.Join(
		' ', Enumerable.Range(0, RecordStore.OpenRecordStore(0).GetNumRecords()).Select(i => (char)RecordStore.ReadRecord(0, i)[0]));

	/// <summary>
	/// Runs frames until the work is done. The short sleep gives other threads time, and after 20
	/// seconds the test fails instead of hanging.
	/// </summary>
	private void StepUntil(Func<bool> done)
	{
		for (Stopwatch time = Stopwatch.StartNew(); !done(); Thread.Sleep(1))
		{
			Assert.True(time.Elapsed < TimeSpan.FromSeconds(20));
			machine_.Step();
		}
	}
}
