/*
 * Posts to a loopback server through DoProcOnSrv and checks both the body that arrives and the
 * text that comes back. A failed request gives an empty string instead of an exception.
 */
using System.Text;
using System.Threading.Tasks;
using Library.Tests;
using Xunit;
using zorva.vessa.ui;

public sealed class RequestTest
{
	[Theory]
	[InlineData(200, "answer")]
	[InlineData(500, "")]
	public async Task KeysArePostedByNumber(int status, string expected)
	{
		using LoopbackServer server = new() { Status = status, Reply = "answer"u8.ToArray() };
		Assert.Equal(expected, await IApplication.DoProcOnSrv(server.Url, "a b", "c"));
		// Values are numbered from one in the order of the arguments and form-encoded, which turns
		// the blank in "a b" into a plus sign.
		Assert.Equal("keyword1=a+b&keyword2=c", Encoding.UTF8.GetString(server.Requests.Take().Body));
	}

	[Fact]
	public async Task WithoutAServerThereIsNoAnswer()
	{
		string url;
		// The address outlives its server, so nothing answers there when it is used below.
		using (LoopbackServer server = new())
			url = server.Url;
		Assert.Equal("", await IApplication.DoProcOnSrv(url, "nobody listens"));
		Assert.Equal("", await IApplication.DoProcOnSrv("/web/login.php", "no host is set"));
	}
}
