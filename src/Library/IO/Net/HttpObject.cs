using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.IO;
using System.Net.Http;
using System.Net.Http.Headers;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Host;
using java.util;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.io;

/// <summary>A connection to the online services, for one request at a time. It keeps what went wrong with the last.</summary>
public class HttpObject(bool retryEnable)
{
	/// <summary>Milliseconds between two questions whether to try again.</summary>
	private const int RETRY_PAUSE = 500;

	/// <summary>Bytes. No service has that much to say.</summary>
	private const int ANSWER_MAX = 64 << 20;

	/// <summary>Letters that are kept of an error. No player reads more.</summary>
	private const int ERROR_MAX = 1000;

	/// <summary>Each request has its own limit of time.</summary>
	private static readonly HttpClient client_ = new()
	{
		Timeout = System.Threading.Timeout.InfiniteTimeSpan,
		MaxResponseContentBufferSize = ANSWER_MAX,
	};

	private readonly Lock lock_ = new();

	/// <summary>Ends the request that is on its way; null while there is none.</summary>
	private CancellationTokenSource http_;
	private bool interrupted_;
	private bool askRetry_;
	private string errorUrl_;
	private int errorCode_;
	private string errorText_;
	private string errorTextOrg_;

	/// <summary>Is the player asked whether to try again after a failure of the network?</summary>
	public bool IsRetryEnable { get; set; } = retryEnable;

	/// <summary>Milliseconds until a request fails.</summary>
	internal int Timeout { get; init; } = 60_000;

	public byte[] Connect(string url, byte[] send, bool check) => Connect(url, send, check, false)[0];

	/// <inheritdoc cref="Http.Connect(string, byte[], bool, bool)"/>
	public byte[][] Connect(string url, byte[] send, bool check, bool split)
	{
		interrupted_ = false;
		for (int dialogs = 0; ; dialogs++)
		{
			try
			{
				return _connect(url, send, check, split);
			}
			catch when (askRetry_)
			{
				if (dialogs > 0)
					Machine.Current.Clock.Sleep(TimeSpan.FromMilliseconds(RETRY_PAUSE));
				if (!AskToRetry())
					throw;
			}
		}
	}

	/// <summary>Ends the present request with an error. Any thread may call it.</summary>
	public void Interrupt()
	{
		lock (lock_)
		{
			interrupted_ = true;
			http_?.Cancel();
		}
	}

	public bool IsConnect() => http_ != null;

	/// <summary>0, <see cref="Http.HTTP_NG"/> or the server's own.</summary>
	public int GetErrorCode() => errorCode_;

	/// <summary>A message for the player.</summary>
	public string GetErrorText()
	{
		if (!string.IsNullOrEmpty(errorText_))
			return errorText_;
		return Language.Japanese()
			? Language.TranslateText("通信を許可し電波状況<br>を確認して下さい", true)
			: "Make sure to allow connection to network and<br>check your signal quality.";
	}

	/// <summary>All that the server said, or null.</summary>
	public string GetErrorText2() => errorTextOrg_;

	/// <summary>The address that failed, or null.</summary>
	public string GetErrorUrl() => errorUrl_;

	public int PopErrorCode()
	{
		int code = errorCode_;
		errorCode_ = Http.HTTP_OK;
		return code;
	}

	public string PopErrorText()
	{
		string text = GetErrorText();
		errorText_ = null;
		return text;
	}

	public string PopErrorUrl()
	{
		string url = errorUrl_;
		errorUrl_ = null;
		return url;
	}

	/// <summary>The trusted time, which keeps old answers from being taken for new ones.</summary>
	public static string GetTimeStampParam()
	{
		JCalendar calendar = JCalendar.GetInstance();
		calendar.SetTimeInMillis(ClockTime.GetTime());
		return "_ts=" + calendar.GetString("[YYYY][MM][DD][HH][mm][ss]");
	}

	private static bool AskToRetry()
	{
		bool japanese = Language.Japanese();
		Dialog dialog = new(Dialog.DIALOG_YESNO, japanese ? "接続確認" : "Connection");
		dialog.SetText(japanese
			? "ネットワーク接続に失敗しました。\n電波が無いか、通信が許可されていない可能性があります。"
			: "Failure to network connection. \nOr radio waves do not, there is a possibility that the communication is not permitted.");
		dialog.SetButtons(japanese ? ["再接続", "中止"] : ["Retry", "Cancel"]);
		return dialog.ShowSelection() == Dialog.BUTTON_YES;
	}

	private byte[][] _connect(string url, byte[] send, bool check, bool split)
	{
		askRetry_ = false;
		if (url.Contains("get_score.php"))
			return ["OK\n0,0"u8.ToArray()];
		errorCode_ = Http.HTTP_OK;
		errorUrl_ = errorText_ = errorTextOrg_ = null;
		url += (url.Contains('?') ? "&" : "?") + GetTimeStampParam();
		if (Config.TRACE_URL)
			Log.Print("[URL] " + Http.WithoutQuery(url));
		try
		{
			if (!Config.INTERNET)
				throw new InvalidOperationException("インターネット通信は無効です！。Config.INTERNETを確認してください。");
			url = Http.GetHttpsUrl(url);
			return Unpack(Send(url, send), check, split);
		}
		catch (Exception e)
		{
			errorUrl_ = url;
			if (errorCode_ == Http.HTTP_OK)
				errorCode_ = Http.HTTP_NG;
			errorText_ ??= (e as ZorvaException)?.DisplayMessage;
			throw;
		}
	}

	private byte[] Send(string url, byte[] send)
	{
		using HttpRequestMessage request = new(send == null ? HttpMethod.Get : HttpMethod.Post, Http.CheckUrl(url));
		if (send != null)
		{
			// As a browser names a form, since that is what most servers take apart.
			request.Content = new ByteArrayContent(Config.POST_MARK ? Mark(send) : send);
			request.Content.Headers.ContentType = new MediaTypeHeaderValue("application/x-www-form-urlencoded");
		}
		using CancellationTokenSource limit = new(Timeout);
		lock (lock_)
		{
			http_ = limit;
			if (interrupted_)
				limit.Cancel();
		}
		try
		{
			return Receive(request, limit.Token).GetAwaiter().GetResult();
		}
		catch (OperationCanceledException) when (interrupted_)
		{
			throw new ThreadInterruptedException("interrupted");
		}
		catch (Exception e) when (e is OperationCanceledException or HttpRequestException or IOException)
		{
			askRetry_ = IsRetryEnable;
			throw new IOException(e is OperationCanceledException ? "timeout" : e.Message, e);
		}
		finally
		{
			lock (lock_)
				http_ = null;
			// The waiting thread itself may have been interrupted.
			limit.Cancel();
		}
	}

	private static byte[] Mark(byte[] send)
	{
		byte[] marked = [.. send, 0, 0, 0, 0];
		BinaryPrimitives.WriteUInt32BigEndian(marked.AsSpan(send.Length), Config.POST_MARKER);
		return marked;
	}

	private static async Task<byte[]> Receive(HttpRequestMessage request, CancellationToken limit)
	{
		using HttpResponseMessage answer = await client_.SendAsync(request, limit);
		return answer.IsSuccessStatusCode
			? await answer.Content.ReadAsByteArrayAsync(limit)
			: throw new IOException($"{(int)answer.StatusCode} {answer.ReasonPhrase}");
	}

	private byte[][] Unpack(byte[] reply, bool check, bool split)
	{
		ReadOnlySpan<byte> payload = reply;
		if (check)
		{
			if (reply.Length < 2)
				throw new IOException($"response {reply.Length} bytes");
			// Any one byte separates the mark from the rest.
			payload = payload[Math.Min(3, reply.Length)..];
			if (!reply.AsSpan().StartsWith("OK"u8))
				throw ReadError(reply, payload);
		}
		return split ? Split(payload) : [payload.ToArray()];
	}

	/// <summary>Takes apart blocks that each begin with their length.</summary>
	internal static byte[][] Split(ReadOnlySpan<byte> payload)
	{
		List<byte[]> blocks = [];
		while (payload.Length > 0)
		{
			int length = payload.Length < sizeof(int) ? -1 : BinaryPrimitives.ReadInt32BigEndian(payload);
			if (length < 0 || length > payload.Length - sizeof(int))
				throw new InvalidDataException("A block of the answer is cut off");
			blocks.Add(payload.Slice(sizeof(int), length).ToArray());
			payload = payload[(sizeof(int) + length)..];
		}
		return [.. blocks];
	}

	/// <summary>Reads the beginning of a text.</summary>
	private static string ReadText(ReadOnlySpan<byte> data)
	{
		// No letter takes more bytes than this.
		const int LETTER_MAX = 4;
		string text = Encoding.UTF8.GetString(data[..Math.Min(data.Length, ERROR_MAX * LETTER_MAX)]);
		return text[..Math.Min(text.Length, ERROR_MAX)];
	}

	/// <summary>A server tells an error by a line with its code and one with a message.</summary>
	private ZorvaException ReadError(byte[] reply, ReadOnlySpan<byte> error)
	{
		errorTextOrg_ = ReadText(reply);
		string text = ReadText(error);
		string[] lines = text.Split('\n', StringSplitOptions.TrimEntries);
		if (int.TryParse(lines[0], out errorCode_))
			errorText_ = lines.Length > 1 ? lines[1].Replace('|', '\n') : null;
		else
		{
			errorCode_ = Http.HTTP_NG;
			errorText_ = text.Replace('<', '(').Replace('>', ')').Replace('\n', ' ');
		}
		Log.Print($"Http\t\t[error]{errorCode_}:{errorText_}");
		return new ZorvaException("http error", errorText_, null);
	}
}
