/*
 * Draws single characters through AppDraw and compares the pictures that reach the headless
 * drawing: their place, texture and source. Show turns one paint action into a list of pictures in
 * drawing order, and Added takes the difference of two such lists to isolate a hat or bag. Most
 * expectations are therefore relative to a grown-up with no head offset, or to the same person
 * without the extra thing. The drawing belongs to the shared RunningGame, so Show empties it
 * before painting.
 */
using System;
using System.Linq;
using data;
using Host.Headless;
using R;
using ui;
using Xunit;
using zorva.framework.data;
using zorva.vessa.ui;

namespace Game.Tests.Hud;

public sealed class FigureTest
{
	private const int GROWN = Character.TAIKAKU_NORMAL;
	private const int CHILD = Character.TAIKAKU_KODOMO;
	private const int OLD = Character.TAIKAKU_ROUZIN;

	/// <summary>
	/// HAT also serves as an index into BoushiData.data further down.
	/// </summary>
	private const int HAT = 1;
	private const int BAG = 1;

	private readonly HeadlessDrawing drawing_ = RunningGame.Instance.Machine.Drawing;

	/// <summary>
	/// xUnit makes a new instance for each case, so each one begins with a new game.
	/// </summary>
	public FigureTest() => AppData.GetInstance().NewGame(0, ["森", 1L]);

	/// <summary>The head is 2 forward and 5 down; the hat is compared with that of a grown-up in the same animation.</summary>
	[Theory]
	[InlineData(GROWN, Body.WALK_R, 0, 0, 0)]
	[InlineData(CHILD, Body.WALK_R, 0, 2, 4)]
	[InlineData(CHILD, Body.WALK_L, 0, -1, 4)]
	[InlineData(CHILD, Body.KYORO_D, 0, -2, 4)]
	[InlineData(CHILD, Body.KYORO_D, 4, 1, 4)]
	[InlineData(CHILD, Body.BAKETSU_R, 0, 2, 3)]
	[InlineData(CHILD, Body.BAKETSU_R, 1, 2, 4)]
	[InlineData(CHILD, Body.ZITENSYA_KODOMO_R, 0, 0, 0)]
	[InlineData(OLD, Body.SIT_U, 0, 2, 1)]
	[InlineData(OLD, Body.SKETCH_L, 1, -3, 3)]
	[InlineData(OLD, Body.TSURI_R, 0, 0, 0)]
	public void AHatSitsOnEveryHead(int build, int seb, int frame, int dx, int dy)
	{
		// The reference has the head at 0, 0, so the difference holds both the head's offset and
		// the correction for build and animation. A child's WALK_R gives (2, 4): the head's 2
		// across, but 1 less than its 5 down.
		Picture usual = Added(Person(GROWN, 0, 0), seb, frame, hat: HAT);
		Picture fitted = Added(Person(build, 2, 5), seb, frame, hat: HAT);
		Assert.Equal((dx, dy), (fitted.X - usual.X, fitted.Y - usual.Y));
	}

	/// <summary>
	/// The head's 5 down lowers a grown-up's bag by 5 in WALK_D but not at all in NAWATOBI_R, and a
	/// child's by only 2 in WALK_U.
	/// </summary>
	[Theory]
	[InlineData(GROWN, Body.WALK_D, 5)]
	[InlineData(GROWN, Body.NAWATOBI_R, 0)]
	[InlineData(CHILD, Body.WALK_U, 2)]
	public void ABagHangsLowerOnWhoeverIsShorter(int build, int seb, int dy) =>
		Assert.Equal(dy, Added(Person(build, 0, 5), seb, 0, bag: BAG).Y - Added(Person(GROWN, 0, 0), seb, 0, bag: BAG).Y);

	/// <summary>
	/// The first picture drawn is the shadow. It must be the same for each build and head offset,
	/// at the same place.
	/// </summary>
	[Theory]
	[InlineData(GROWN, 0, 5)]
	[InlineData(CHILD, 0, 5)]
	[InlineData(OLD, 1, 2)]
	public void NobodyFloatsOverHisShadow(int build, int headX, int headY) => Assert.Equal(
		Show(g => AppDraw.DrawCharacter(g, Person(GROWN, 0, 0), 50, 50, Body.WALK_D, 0))[0],
		Show(g => AppDraw.DrawCharacter(g, Person(build, headX, headY), 50, 50, Body.WALK_D, 0))[0]);

	[Theory]
	[InlineData(Body.WALK_D, Body.BAG00_D, 1)]
	[InlineData(Body.WAIT_U, Body.BAG00_U, 1)]
	[InlineData(Body.WALK2_D, Body.BAG00_D, 0)]
	[InlineData(Body.WALK2_D, Body.ITEM_LIGHT00_D, 1)]
	[InlineData(Body.WAIT2_L, Body.ITEM_LIGHT00_L, -1)]
	[InlineData(Body.WALK_D, Body.ITEM_LIGHT00_D, 1)]
	[InlineData(Body.WALK_D, Body.ITEM_LIGHT01_D, 0)]
	public void WhatIsOnHisArmIsBeforeHimOrBehind(int seb, int basket, int side)
	{
		Character person = Person(GROWN, 0, 0);
		// Without a basket the body is drawn last, so this picture can be looked for in the longer
		// list.
		Picture body = Show(g => AppDraw.DrawCharacter(g, person, 50, 50, seb, 0))[^1];
		Picture[] all = Show(g => AppDraw.DrawCharacter(g, person, 50, 50, seb, 0, kagoseb: basket));
		// Two pictures mean that the basket added none, which gives 0. If the body is still last,
		// the basket was drawn before it and lies behind, -1; otherwise it lies in front, 1.
		Assert.Equal(side, all.Length == 2 ? 0 : all[^1] == body ? -1 : 1);
	}

	[Fact]
	public void EverybodyHasHisOwnPictureAndAnimation()
	{
		Picture[] Cheer(Character person, int seb) => Show(g => AppDraw.DrawCharacter(g, person, 50, 50, seb, 1));
		Character man = Person(GROWN, 0, 0);
		Character other = Person(GROWN, 0, 0);
		other.body_ = 7;
		Assert.NotEqual(Cheer(man, Body.WALK_D), Cheer(other, Body.WALK_D));
		Character child = Person(CHILD, 0, 5);
		// A child on either bicycle animation gets the same pictures, so the grown-up one is
		// swapped for the child's.
		Assert.Equal(Cheer(child, Body.ZITENSYA_KODOMO_L), Cheer(child, Body.ZITENSYA_L));
		// Left and right may differ in place and source, so only the number of pictures is
		// compared.
		Assert.Equal(Cheer(man, Body.ZITENSYA_L).Length, Cheer(man, Body.ZITENSYA_R).Length);
	}

	[Fact]
	public void AnItemComesBeforeADish()
	{
		// A dish of -1 and a null item stand for empty hands.
		Picture[] Carry(int dish, ItemData? item) =>
			Show(g => AppDraw.DrawCharacter(g, Person(GROWN, 0, 0), 50, 50, Body.WALK2_D, 0, iconFrame: dish, item: item));
		ItemData item = new() { icon_ = 2 };
		Assert.Equal(Carry(-1, null).Length + 1, Carry(3, null).Length);
		// With an item in hand the dish changes nothing: -1 and 3 give equal pictures.
		Assert.Equal(Carry(-1, item), Carry(3, item));
		Assert.NotEqual(Carry(3, null), Carry(3, item));
	}

	[Fact]
	public void AtLowQualityOnlyTheMannequinIsDressed()
	{
		// Counts what hat and bag add by subtracting the same drawing with 0 for both.
		int Worn(Character chara) =>
			Show(g => AppDraw.DrawCharacter(g, chara, 50, 50, Body.WAIT_R, 0, HAT, BAG)).Length
			- Show(g => AppDraw.DrawCharacter(g, chara, 50, 50, Body.WAIT_R, 0, 0, 0)).Length;
		Assert.Equal(2, Worn(Person(GROWN, 0, 0)));
		// Lowered only after the first count, so the same kind of person goes from 2 added
		// pictures to none while the mannequin keeps both.
		S.Quality = 0;
		Assert.Equal((0, 2), (Worn(Person(GROWN, 0, 0)), Worn(Character.data[Character.ID_MANEKIN])));
	}

	/// <summary>Shadow, bag and body take a step each; the hat is five more in front.</summary>
	[Fact]
	public void TheHatIsWellBeforeTheBody() => Show(g =>
	{
		AppDraw.DrawCharacter(g, Person(GROWN, 0, 0), 50, 50, Body.WALK_D, 0, HAT, BAG, depth: 7);
		// Three steps for shadow, bag and body and five for the hat make 8 steps of 0.01 above the
		// starting depth of 7. The last argument is the number of decimals compared.
		Assert.Equal(7.08, g.GetDepth(), 3);
	});

	[Fact]
	public void APackDrawsOnlyCharacters()
	{
		Character person = Person(GROWN, 0, 0);
		// The pack's Left direction at frame 0 must match WAIT_D, not an animation that faces
		// left.
		Assert.Equal(
			Show(g => AppDraw.DrawCharacter(g, person, 50, 50, Body.WAIT_D, 0)),
			Show(g => ((DataPack)(ZvDataPack)person).Draw(g, 50, 50, ZvDataPack.Directions.Left, 0)));
		Assert.Empty(Show(g => ((DataPack)(ZvDataPack)BoushiData.data[HAT]).Draw(g, 50, 50, ZvDataPack.Directions.Left, 0)));
	}

	private static Character Person(int build, int headX, int headY) =>
		new() { talk_ = -1, taikaku_ = build, atamaX_ = headX, atamaY_ = headY };

	/// <summary>The one picture that a hat or a bag adds.</summary>
	private Picture Added(Character chara, int seb, int frame, int hat = -1, int bag = -1) => Assert.Single(
		Show(g => AppDraw.DrawCharacter(g, chara, 50, 50, seb, frame, hat, bag))
			.Except(Show(g => AppDraw.DrawCharacter(g, chara, 50, 50, seb, frame))));

	/// <summary>
	/// Paints into an emptied drawing and reads back one Picture for each quad. A quad is six
	/// corners, two triangles; its smallest X and Y, rounded, give the place, and the first
	/// corner's texture coordinate tells which part of the texture was used.
	/// </summary>
	private Picture[] Show(Action<Graphics> paint)
	{
		drawing_.Forget();
		Graphics g = new();
		g.PushImageExpand(0);
		paint(g);
		// Ends the rendering before Draws is read, so that what was painted is there to be
		// counted.
		g.EndGLRender(true);
		return
		[
			.. drawing_.Draws.SelectMany(draw => draw.Corners.Chunk(6).Select(quad => new Picture(
				(int)MathF.Round(quad.Min(corner => corner.Position.X)), (int)MathF.Round(quad.Min(corner => corner.Position.Y)),
				draw.Texture, quad[0].Uv))),
		];
	}

	/// <summary>
	/// A record compares by value, which Except and Assert.Equal rely on here.
	/// </summary>
	private sealed record Picture(int X, int Y, HeadlessTexture? Texture, System.Numerics.Vector2 Source);
}
