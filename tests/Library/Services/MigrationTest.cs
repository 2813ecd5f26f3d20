/*
 * Checks the requests with which a player's data is left on the server, fetched with a password,
 * and reported as complete. The answers come from answers_, and each reply is read in its own way:
 * as a password, as compressed data, as a state or as a user's number. The constructor signs in
 * first, because the requests carry the user's number, and then empties the queue.
 */
using System.Text;
using Xunit;
using zorva.vessa.system;

namespace Library.Tests.Services;

/// <summary>A player's data on its way to another device.</summary>
public sealed class MigrationTest : ServerTest
{
	private const string CGI = "/android/gm7/cgi/migration.php";

	public MigrationTest()
	{
		Init();
		service_.Start();
		Requests();
	}

	[Fact]
	public void TheServerKeepsItUnderAPassword()
	{
		answers_["migration.php"] = "secret";
		Assert.Equal("secret", service_.ConnectMigrationStart("data"u8.ToArray()));
		answers_["migration.php"] = Encoding.Latin1.GetString(ZorvaBase.Compress(new byte[100], true));
		Assert.Equal(new byte[100], service_.ConnectMigrationRead("secret"));
		answers_["migration.php"] = "1";
		Assert.Equal(ZorvaBase.MIGRATION_COMPLETE, service_.ConnectMigrationComplete("secret"));
		// The list also holds the request for completion, which is left out of the comparison.
		Assert.Equal(
			[$"{CGI}&mode=start&pid=7&ver=100&userid=77&pkg=a.b data", $"{CGI}&mode=read&pw=secret&pid=7&ver=100&userid=77&pkg=a.b"],
			PlainRequests().FindAll(request => request.Contains("start") || request.Contains("read")));
	}

	[Theory]
	[InlineData("12345", 12345)]
	[InlineData("0", -1)]
	[InlineData("-5", -1)]
	[InlineData("nobody", -1)]
	public void NotEveryoneMayTakeItOver(string answer, long number)
	{
		answers_["migration.php"] = answer;
		// Only a positive number is a user; zero, negative numbers and words all become -1.
		Assert.Equal(number, service_.ConnectMigrationCheck("secret", 5));
		Assert.StartsWith($"{CGI}&mode=check&pw=secret&back_userid=5&pid=7", PlainRequests()[0]);
	}

	[Fact]
	public void WithoutAServiceItStays()
	{
		// Offline, the calls for text and data return null and those for numbers -1, without a
		// request.
		service_.SetOfflineMode(true);
		Assert.Equal(
			(null, null, -1, -1L),
			(service_.ConnectMigrationStart([]), service_.ConnectMigrationRead("a"), service_.ConnectMigrationState("a"), service_.ConnectMigrationCheck("a", 1)));
		Assert.Empty(server_.Requests);
	}

	/// <summary>
	/// Expand has to give back what isn't in its compressed form, down to empty data.
	/// </summary>
	[Theory]
	[InlineData("ZIP")]
	[InlineData("data")]
	[InlineData("")]
	public void DataThatWasNotCompressedStaysAsItIs(string data) =>
		Assert.Equal(data, Encoding.ASCII.GetString(ZorvaBase.Expand(Encoding.ASCII.GetBytes(data))));
}
