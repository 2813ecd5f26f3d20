using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Xunit;
using zorva.vessa.ui;

public sealed class RequestTest
{
	[Theory]
	[InlineData(200, "answer")]
	[InlineData(500, "")]
	public async Task KeysArePostedByNumber(int status, string expected)
	{
		using TcpListener free = new(IPAddress.Loopback, 0);
		free.Start();
		string url = $"http://localhost:{((IPEndPoint)free.LocalEndpoint).Port}/";
		free.Stop();
		using HttpListener server = new();
		server.Prefixes.Add(url);
		server.Start();

		Task<string> answer = IApplication.DoProcOnSrv(url, "a b", "c");
		HttpListenerContext request = await server.GetContextAsync();
		using StreamReader body = new(request.Request.InputStream);
		Assert.Equal("keyword1=a+b&keyword2=c", await body.ReadToEndAsync());
		request.Response.StatusCode = status;
		request.Response.Close("answer"u8.ToArray(), true);

		Assert.Equal(expected, await answer);
		server.Stop();
		Assert.Equal("", await IApplication.DoProcOnSrv(url, "nobody listens"));
	}
}
