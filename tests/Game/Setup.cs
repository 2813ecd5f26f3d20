using System;
using System.Collections.Generic;
using System.Reflection;
using System.Runtime.CompilerServices;
using Game.Tests;
using Xunit;
using Xunit.v3;

// The libraries keep their state in static members, as one program with one main thread may.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

/// <summary>Each test finds the game on its title, as it was when it had just started. So none has to put anything back.</summary>
internal sealed class Setup(ITypeActivator usual) : ITypeActivator
{
	[ModuleInitializer]
	internal static void Start() => TypeActivator.Current = new Setup(TypeActivator.Current);

	/// <summary>Makes the class of a test, which is new for each.</summary>
	public object CreateInstance(
		ConstructorInfo constructor, object?[]? arguments, Func<Type, IReadOnlyCollection<ParameterInfo>, string> missing)
	{
		RunningGame.Instance.BeginAnew();
		return usual.CreateInstance(constructor, arguments, missing);
	}
}
