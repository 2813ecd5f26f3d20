using System.Collections.Generic;
using zorva.framework;
using zorva.vessa.ui;

namespace Framework.Tests.Map;

/// <summary>An application that hears what is built and taken away.</summary>
internal sealed class Audience : IApplication
{
	public Audience()
	{
		Init(this);
		SetCommonControl(new Control(Events));
	}

	/// <summary>"start", "finish" or "destruct", and the number of the model. Its map adds how it is loaded.</summary>
	public List<string> Events { get; } = [];

	protected override void OnUpdate()
	{
	}

	protected override void OnDraw()
	{
	}

	private sealed class Control(List<string> events) : ZvCommonControl
	{
		public override void OnEvent(Id evtId, int value, Dictionary<string, object> param)
		{
			string name = evtId == EVT_BUILD_START ? "start" : evtId == EVT_BUILD_FINISH ? "finish" : "destruct";
			events.Add($"{name} {value}");
		}
	}
}
