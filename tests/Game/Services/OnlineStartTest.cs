/*
 * Starts the game online against servers that answer well, badly, late or not at all, and demands
 * the title form and a started service each time. Start puts the address into the settings,
 * reboots service and engine and waits for the title. Answers with content come from a
 * LoopbackServer; the faults below HTTP are made with a bare TcpListener.
 */
using System;
using System.Diagnostics;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using form;
using Library.Tests;
using system;
using Xunit;
using zorva.common.cfg;
using zorva.framework;
using zorva.framework.system;
using zorva.vessa.system;

namespace Game.Tests.Services;

/// <summary>The game starts with a server in its settings. Whatever that says, the player gets to the title without a question.</summary>
public sealed class OnlineStartTest : IDisposable
{
	private readonly RunningGame game_ = RunningGame.Instance;
	private readonly LoopbackServer server_ = new();

	public OnlineStartTest()
	{
		Config.HTTPS = false;
		Config.QUERY_KEY = [];
	}

	public void Dispose() => server_.Dispose();

	[Theory]
	[InlineData("OK\n122\n5000\n77\n88\n9", 0)]
	[InlineData("OK\n122\n5000\n77\n88\n9", 1500)]
	[InlineData("OK\nwelcome", 0)]
	[InlineData("NG\n206\nメンテナンス中", 0)]
	[InlineData("<html>", 0)]
	[InlineData("", 0)]
	public void AServerThatAnswersKeepsNobodyOut(string login, int delay)
	{
		server_.Answering = request =>
		{
			// The delay holds up every request, not only the login.
			Thread.Sleep(delay);
			return Encoding.UTF8.GetBytes(request.Address.Contains("login.php", StringComparison.Ordinal) ? login : "OK\n");
		};
		Start(server_.Url);
		Assert.True(ZorvaService.GetInstance().IsStart());
		// The first request carries its query in _1, percent-coded Base64. The package's name in
		// it shows that the game really called.
		string query = Uri.UnescapeDataString(server_.Requests.First().Address.Split("_1=")[1].Split('&')[0]);
		Assert.Contains("pkg=HappyCampground", Uri.UnescapeDataString(Encoding.UTF8.GetString(Convert.FromBase64String(query))));
	}

	/// <summary>Nobody listens there, or somebody who never stops talking, or one who takes the call and says nothing.</summary>
	[Theory]
	[InlineData("down")]
	[InlineData("endless")]
	[InlineData("silent")]
	public void NeitherDoesOneThatIsDownOrNeverEnds(string kind)
	{
		using TcpListener port = new(IPAddress.Loopback, 0);
		// Port 0 lets the system choose, so the number is known only after the start, even for the
		// server that is then stopped. In the silent case the system takes the connection and
		// nobody ever reads from it.
		port.Start();
		string url = $"http://{port.LocalEndpoint}/";
		if (kind == "endless")
			_ = Talk(port);
		else if (kind == "down")
			port.Stop();
		Stopwatch watch = Stopwatch.StartNew();
		Start(url);
		Assert.True(ZorvaService.GetInstance().IsStart());
		Assert.InRange(watch.Elapsed.TotalSeconds, 0, 30);
	}

	private static async Task Talk(TcpListener port)
	{
		byte[] noise = new byte[1 << 20];
		while (true)
		{
			using TcpClient client = await port.AcceptTcpClientAsync();
			NetworkStream stream = client.GetStream();
			_ = await stream.ReadAsync(noise);
			// No length is given, so the body lasts until the connection closes, and the reader
			// must stop by itself.
			await stream.WriteAsync("HTTP/1.1 200 OK\r\n\r\nNG\n7\n"u8.ToArray());
			try
			{
				while (true)
					await stream.WriteAsync(noise);
			}
			catch (System.IO.IOException)
			{
				// The game has heard enough.
			}
		}
	}

	/// <summary>Starts the game with a server in its settings.</summary>
	private void Start(string host)
	{
		(ZorvaBase.OfflineMode, ZvZorvaService.DefaultPubHost) = (false, host);
		// The settings above must stand before the reboots, for the start that follows to use
		// them.
		ZorvaService.GetInstance().Reboot();
		ZorvaEngine.GetInstance().Reboot();
		game_.Until<TitleForm>();
	}
}
