using System;
using System.IO;
using Xunit;
using zorva.vessa.ui;

namespace Tests;

/// <summary>The drawing context on a real screen.</summary>
public class GraphicsTest(Desktop desktop)
{
	/// <summary>Nothing but depths may make a pass differ from drawing at once: not what shines through, nor a render mode.</summary>
	[Fact]
	public void APassLooksLikeDrawingAtOnce() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		Image[] images = MakeImages();
		for (int seed = 0; seed < 3000; seed++)
		{
			int scene = seed;
			Paper once = new(machine, g => Scribble(g, images, new Random(scene)));
			Paper pass = new(machine, g =>
			{
				g.BeginGLRender(true);
				Scribble(g, images, new Random(scene));
				g.EndGLRender(false);
			});
			if (once.Compare(pass) > 2)
			{
				for (Count = 1; Count <= 30; Count++)
				{
					Paper a = new(machine, g => Scribble(g, images, new Random(scene)));
					Paper b = new(machine, g => { g.BeginGLRender(true); Scribble(g, images, new Random(scene)); g.EndGLRender(false); });
					Console.WriteLine($"{Count}: {a.Compare(b)}");
				}
				
				File.WriteAllBytes("/tmp/once.png", machine.Pictures.EncodePng(once.Picture));
				File.WriteAllBytes("/tmp/pass.png", machine.Pictures.EncodePng(pass.Picture));
			}
			Assert.True(once.Compare(pass) <= 2, $"Scene {seed} differs by {once.Compare(pass)}");
		}
	});

	public static int Count = 30;
	private static void Scribble(Graphics g, Image[] images, Random random)
	{
		for (int i = 0; i < Count; i++)
		{
			int op = random.Next(3);
			if (random.Next(2) == 0)
				g.SetRenderMode();
			else
				g.SetRenderMode(op, random.Next(256), random.Next(256));
			int mode = random.Next(4);
			g.SetBlendMode(random.Next(2) == 0 ? 0 : mode, random.Next());
			if (random.Next(8) == 0)
				g.SetClip(random.Next(32), random.Next(32), 32, 32);
			if (i == Count - 1) Console.WriteLine($"mode {g.GetRenderModeOperator()} {g.GetRenderModeSrcRatio()} {g.GetRenderModeDstRatio()} blend {g.GetBlendMode()} {g.GetBlendColor():X8}");
			float x = random.Next(Paper.SIDE);
			float y = random.Next(Paper.SIDE);
			if (random.Next(2) == 0)
				g.FillRect(x, y, random.Next(40), random.Next(40), random.Next() | random.Next(2) << 31);
			else
				g.DrawScaledImage(images[random.Next(images.Length)], x, y, random.Next(40), random.Next(40), 0, 0, 2, 2);
		}
	}

	/// <summary>One of each alpha type.</summary>
	private static Image[] MakeImages() =>
	[
		Paper.MakeImage(2, 2, Graphics.RED, Graphics.GREEN, Graphics.BLUE, Graphics.GRAY),
		Paper.MakeImage(2, 2, Graphics.RED, 0, 0, Graphics.GREEN),
		Paper.MakeImage(2, 2, 0x40FF0000, 0x7F00FF00, 0x700000FF, 0),
		Paper.MakeImage(2, 2, Graphics.TEAL, 0x7F00FF00, 0x400000FF, 0),
	];
}
