/*
 * Checks that each newsletter has a title, at least 10 characters of text and an event that
 * publishes it.
 */
using data;

namespace Content.Rules;

/// <summary>The newsletter.</summary>
internal sealed class NewsRules : RuleSet<NewsData>
{
	private const int SHORTEST = 10;

	public NewsRules()
	{
		Each("needs a title", row => row.title_ != "");
		Each("is too short for the back numbers", row => row.text_.Length >= SHORTEST);
		Each("needs an event that publishes it", row => row.GetEventData() != null);
	}
}
