/*
 * Checks that a news dialog splits its text into pages and can be read to the end by keys or
 * touches. ShowNews fills a dialog with lines of one letter, Press and Tap turn the pages, and
 * Read takes page number and lines from the drawn text.
 */
using System.Linq;
using Host;
using Xunit;
using zorva.framework.component;

namespace Framework.Tests;

public sealed class NewsDialogTest : ViewTest
{
	private NewsDialogComponent news_ = null!;

	[Fact]
	public void PagesAreTurnedAndReadToTheEnd()
	{
		ShowNews(13);
		// Six lines fit on a page, so 13 make three. Read parts the number from the lines after
		// three characters, which suits page numbers of one digit.
		Assert.Equal("1/3 abcdef", Read());
		Press(Key.Left);
		// Left on the first page wraps around to the last, which has the one line left over.
		Assert.Equal("3/3 m", Read());
		Press(Key.Right);
		Assert.Equal("1/3 abcdef", Read());
		Press(Key.Enter);
		Assert.Equal("2/3 ghijkl", Read());
		// A touch anywhere does the same.
		Tap(120, 30);
		Assert.Equal(("3/3 m", false), (Read(), news_.IsFinished()));
		Press(Key.Enter);
		Assert.True(news_.IsFinished());
	}

	[Fact]
	public void WithoutATextThereIsNothingToTurn()
	{
		ShowNews(0);
		Press(Key.Left);
		Press(Key.Right);
		// Turning doesn't finish the dialog even when there is no text; that takes Enter.
		Assert.False(news_.IsFinished());
		Press(Key.Enter);
		Assert.True(news_.IsFinished());
	}

	/// <summary>Shows lines of one letter each.</summary>
	private void ShowNews(int lines)
	{
		Show();
		WindowPictures.Show();
		news_ = form_.AddComponent(new NewsDialogComponent("") { Title = "News" });
		news_.SetText(string.Join("<br>", Enumerable.Range(0, lines).Select(line => (char)('a' + line))));
		form_.Heard = [];
		form_.Drawing = form_.DrawComponents;
		form_.Updating = form_.UpdateComponents;
		machine_.Step(2);
	}

	private void Press(Key key)
	{
		machine_.Input.Strike(key);
		machine_.Step(2);
	}

	/// <summary>The number of the page, and what it says.</summary>
	private string Read() => machine_.DrawnText.Replace("News", "").Insert(3, " ").Split("メニュー")[0];
}
