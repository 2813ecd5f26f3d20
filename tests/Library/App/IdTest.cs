/*
 * Checks Id, a number that can also tell its owner's class and the field that holds it. Equality
 * goes by the number, while the names serve for printing, for the key and for the written form.
 * The events of CommonControl are such ids from one common series, and the last test follows one
 * of them to a listener.
 */
using System.Collections.Generic;
using java.io;
using Xunit;
using zorva.vessa.ui;
using zorva.vessa.util;

public sealed class IdTest
{
	/// <summary>
	/// The field's name is part of the test: it is found through the type given here and written
	/// out, so renaming the field changes the results.
	/// </summary>
	private static readonly Id SPADE = new(3, typeof(IdTest));
	private static readonly Id NOBODYS = new(4);

	[Fact]
	public void AnIdIsWrittenWithItsNames()
	{
		ByteArrayOutputStream os = new();
		SPADE.Serialize(os);
		ByteArrayInputStream written = new(os.ToByteArray());
		// The order is fixed: name, class, key, number, and then the end of the stream, which Read
		// tells with -1. Deserialize depends on the same order.
		Assert.Equal("SPADE", StreamUtil.ReadString(written));
		Assert.Equal("IdTest", StreamUtil.ReadString(written));
		Assert.Equal("IdTest.3", StreamUtil.ReadString(written));
		Assert.Equal(3, StreamUtil.ReadInt(written));
		Assert.Equal(-1, written.Read());

		Id read = new();
		read.Deserialize(new ByteArrayInputStream(os.ToByteArray()));
		Assert.Equal(SPADE, read);
		Assert.Equal("SPADE", read.Name);
		Assert.Same(SPADE.Key, read.Key);
	}

	[Fact]
	public void IdsTellWhoseTheyAre()
	{
		Assert.Equal("CommonControl.EVT_HIDDEN(1)", CommonControl.EVT_HIDDEN.ToString());
		// No field of CommonControl holds 9, so the name is unknown but the owner is still told.
		// Without an owner the key is the bare number.
		Assert.Equal("CommonControl.Unknown(9)", new Id(9, typeof(CommonControl)).ToString());
		Assert.Equal("Unknown(4)", NOBODYS.ToString());
		Assert.Equal(("4", ""), (NOBODYS.Key, Id.Empty.Key));
	}

	[Fact]
	public void IdsAreEqualByTheirNumber()
	{
		Id none = null!;
		// SPADE has an owner and the new id has none, yet they are equal. A null on either side
		// must not throw.
		Assert.True(SPADE == new Id(3) && SPADE == 3 && SPADE != 4 && SPADE != none && none == null);
		Assert.True(SPADE.Equals(3) && !SPADE.Equals("3"));
		Assert.Equal(8, 5 + SPADE);
	}

	[Fact]
	public void EventsAreNumberedTogether()
	{
		Assert.Equal([1, 2, 3, 4, 5], new[]
		{
			CommonControl.EVT_HIDDEN.Value, CommonControl.EVT_SLEEP.Value, CommonControl.EVT_BROWSER.Value,
			CommonControl.EVT_EXIT.Value, CommonControl.EVT_RESUME.Value,
		});
		// Other code may have registered ids before, so just the step of one is checked and not
		// the number itself.
		int next = CommonControl.RegistId().Value;
		Assert.Equal(next + 1, CommonControl.RegistId().Value);
	}

	[Fact]
	public void AnEventCarriesTheValuesThatHaveAName()
	{
		IApplication before = IApplication.GetCurrentApp();
		Listener listener = new();
		TestApplication app = new();
		app.SetCommonControl(listener);
		IApplication.Init(app);
		// What follows the 6 is read as names and values in turn: url with a, null with b, c with
		// 7. The pair without a name is left out.
		CommonControl.DoEvent(CommonControl.EVT_BROWSER, 6, "url", "a", null, "b", "c", 7);
		IApplication.Init(before);
		Assert.Equal("CommonControl.EVT_BROWSER(3) 6 [url, a] [c, 7]", listener.heard_);
	}

	private sealed class Listener : CommonControl
	{
		public string heard_ = "";

		/// <summary>
		/// A joined dictionary prints its pairs in brackets, as in [url, a], which is the form the
		/// test expects.
		/// </summary>
		public override void OnEvent(Id evtId, int value, Dictionary<string, object> param) =>
			heard_ = $"{evtId} {value} {string.Join(" ", param)}";
	}
}
