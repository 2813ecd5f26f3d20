/*
 * Runs a small game frame by frame: the boot form hands over to the title in its only update, and
 * popping the title leaves no form.
 */
using Xunit;
using zorva.framework.form;

public class GameLoopTest : GameTest
{
	[Fact]
	public void AGameStartsGoesToAnotherFormAndEnds()
	{
		TestForm title = new(FormStyles.Title);
		TestForm boot = new(FormStyles.Boot) { Updating = () => forms_.ChangeCurrentForm(title, false) };
		Start(boot);
		machine_.Step(2);
		Assert.Equal(["init", "update", "finish"], boot.Calls);
		Assert.True(boot.IsBootForm);
		Assert.Same(title, forms_.GetTopForm());
		title.Pop();
		machine_.Step(5);
		Assert.Equal("finish", title.Calls[^1]);
		Assert.Equal(0, forms_.Count);
	}
}
