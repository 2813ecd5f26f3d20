using System;
using System.Linq;
using Album;
using data;
using game;
using Host;
using Host.Headless;
using map;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Visitors;

public sealed class HumanDrawingTest
{
	private readonly HeadlessDrawing drawing_ = RunningGame.Instance.Machine.Drawing;
	private readonly Meadow meadow_ = new();

	private GameMap Map => meadow_.Map;
	private MapChip Middle => meadow_.Middle;

	/// <summary>Nobody sinks into a hill or floats over it: his feet rise with the ground, and on the terrace they stay up.</summary>
	[Theory]
	[InlineData(1, 1)]
	[InlineData(1, -1)]
	[InlineData(-1, 1)]
	[InlineData(-1, -1)]
	public void FeetFollowAHill(int dx, int dy)
	{
		const int HEIGHT = 12;
		for (int yi = -2; yi <= 2; yi++)
			for (int xi = -2; xi <= 2; xi++)
				Map.Build(ChipModel.ID_DANSA1, Middle.Xi + xi, Middle.Yi + yi, true);
		Human human = Enter(Human.TYPE_CUSTOMER, 10);
		Point top = Middle.GetCenter();
		float[] heights = [.. Enumerable.Range(0, 50).Select(step =>
		{
			human.Position = new PointF(top.X + dx * (100 - 2 * step), top.Y + dy * (50 - step), 0);
			return human.Position.Y - Draw(human).Max(static corner => corner.Position.Y);
		})];
		Assert.Equal(HEIGHT, heights[^1] - heights[0]);
		Assert.All(heights.Zip(heights.Skip(1)), static pair => Assert.InRange(pair.Second - pair.First, 0, 4));
	}

	/// <summary>Wherever somebody crosses a hill, also at its corners, he rises and sinks as slowly as he walks, and what he says with him.</summary>
	[Fact]
	public void NobodyHopsAtTheCornersOfAHill()
	{
		const int SIZE = 4;
		const float HEAD = 31;
		for (int yi = -SIZE; yi < SIZE; yi++)
			for (int xi = -SIZE; xi < (yi < 0 ? SIZE : 0); xi++)
				Map.Build(ChipModel.ID_DANSA1, Middle.Xi + xi, Middle.Yi + yi, true);
		Human human = Enter(Human.TYPE_CUSTOMER, 10);
		Point middle = Middle.GetCenter();
		for (int lane = -SIZE - 1; lane <= SIZE; lane++)
		{
			foreach (int side in (int[])[1, -1])
			{
				float last = 0;
				for (int step = -72; step <= 72; step++)
				{
					human.Position = new PointF(middle.X + 2 * step - side * 24 * lane, middle.Y + side * step + 12 * lane, 0);
					float height = human.Position.Y - Draw(human).Max(static corner => corner.Position.Y);
					Assert.True(step == -72 || Math.Abs(height - last) <= 2, $"From {last} to {height} in lane {lane}, at step {step}");
					Assert.Equal(HEAD, human.GetFukidashiPosition().H - height);
					last = height;
				}
			}
		}
	}

	/// <summary>Between whole units some pixels of somebody would be drawn twice, others now and then, and his eyes would flicker.</summary>
	[Fact]
	public void WhoeverWalksStaysOnWholeUnits()
	{
		Human human = Enter(Human.TYPE_CUSTOMER, 10);
		for (int step = 0; step < 20; step++)
		{
			human.Position += new PointF(1.6f, 0.8f, 0);
			Assert.All(Draw(human), static corner => Assert.Equal((MathF.Round(corner.Position.X), MathF.Round(corner.Position.Y)), (corner.Position.X, corner.Position.Y)));
		}
	}

	/// <summary>The strips of a vehicle show all of it, wherever it is.</summary>
	[Fact]
	public void AVehicleIsWhole()
	{
		foreach (Character chara in Character.data.Where(static row => row is { type_: Character.TYPE_NORIMONO }))
		{
			Human vehicle = Enter(Human.TYPE_NORIMONO, chara.id_);
			for (int i = 0; i < 4 * Dir.END; i++)
			{
				vehicle.dir_ = i % Dir.END;
				vehicle.Position = Middle.GetCenter() + new PointF(i * 7.3f, i * 5.45f, 0);
				Sprite picture = R.Vehicle.seb[vehicle.GetVehicleData().seb_ + vehicle.dir_].GetSprite(0, 0);
				float width = 0;
				float right = float.MinValue;
				foreach (Vertex[] strip in Draw(vehicle).Chunk(6).OrderBy(static quad => quad.Min(static corner => corner.Position.X)))
				{
					float end = strip.Max(static corner => corner.Position.X);
					width += float.Max(end - float.Max(right, strip.Min(static corner => corner.Position.X)), 0);
					right = float.Max(right, end);
				}
				Assert.Equal(picture.W, width, 0.1f);
			}
		}
	}

	/// <summary>Only the leader shows that a tent is slept in.</summary>
	[Fact]
	public void WhoeverSleepsInATentIsntSeen()
	{
		Map.Build(ChipModel.ID_TENT_SAMPLE, Middle.Xi, Middle.Yi, true);
		Human owner = Enter(Human.TYPE_CUSTOMER, 10);
		Human member = Enter(Human.TYPE_CUSTOMER, 11);
		Map.CreateHumanGroup(owner, HumanGroup.TYPE_SYUUDAN).AddHuman(member);
		member.MyHome = owner.MyHome = Map.CreateHome(owner);
		(owner.MyHome.Mapchip, owner.MyHome.Model) = (Middle, Middle.Model);
		owner.ChangeState(Human.STATE_SLEEP);
		member.ChangeState(Human.STATE_SLEEP);
		Assert.Empty(Draw(member));
		Vertex[] marks = Draw(owner);
		Assert.NotEmpty(marks);
		Assert.All(marks, corner => Assert.True(corner.Position.Y < ((Building)Middle.Building).GetCenter().Y));
	}

	private Human Enter(int type, int character)
	{
		Map.World.Camera.Center = Middle.GetCenter();
		return Map.World.Add(new Human(Map, type, character, false) { Position = Middle.GetCenter() });
	}

	/// <summary>The corners of all that is drawn.</summary>
	private Vertex[] Draw(Human human)
	{
		drawing_.Forget();
		Graphics g = new();
		g.PushImageExpand(0);
		human.OnDynamicRender(g);
		g.EndGLRender(true);
		return [.. drawing_.Draws.SelectMany(static draw => draw.Corners)];
	}
}
