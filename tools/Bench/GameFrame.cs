using System;
using Framework;
using Gallery;
using zorva.framework;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Bench;

/// <summary>A frame of a game with one screen, against the 50 ms that it may take. It must take no memory.</summary>
/// <param name="draw">Draws the screen.</param>
internal sealed class GameFrame(string name, double limit, Action<Graphics> draw) : IMeasurement
{
	/// <summary>Long enough for the runtime to compile everything once more: before that, quick frames still take some memory.</summary>
	private const string SCRIPT = "wait 2000";

	public string Name => name;
	public double Limit => limit;

	public double Measure() => ScreenFrames.Measure(name, SCRIPT, Start, static () => true, warmUp: 100);

	private ApplicationLoop Start()
	{
		BenchGame.Draw = draw;
		Registration.Add<NoSaves>();
		Registration.Add<BenchGame>();
		return new ApplicationLoop(new ZvMain { Settings = new PlayerSettings() });
	}

	private sealed class BenchGame : ZvAppData
	{
		public BenchGame() => ZorvaEngine.GetInstance().Start(new Screen());

		public static Action<Graphics> Draw { get; set; } = static _ => { };

		private sealed class Screen() : ZvFormBase(FormStyles.Game)
		{
			public override void Draw(Graphics g) => BenchGame.Draw(g);
		}
	}
}
