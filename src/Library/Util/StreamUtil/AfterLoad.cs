using System.Collections.Generic;

namespace zorva.vessa.util;

/// <summary>Callbacks that tie loaded objects together once all of them have been read.</summary>
public static partial class StreamUtil
{
	public delegate void FinalDeserialize();

	private static readonly Stack<List<FinalDeserialize>> finalDeserializeStack_ = new();
	private static List<FinalDeserialize> finalDeserializer_ = [];

	public static void AddFinalDeserialize(FinalDeserialize method) => finalDeserializer_.Add(method);

	public static void ClearFinalDeserialize() => finalDeserializer_.Clear();

	/// <summary>Runs the callbacks in their order, with those that they add, and empties the queue.</summary>
	public static void ExecuteFinalDeserialize()
	{
		for (int i = 0; i < finalDeserializer_.Count; i++)
			finalDeserializer_[i]();
		finalDeserializer_.Clear();
	}

	/// <summary>Sets the queue aside for a load within a load.</summary>
	public static void PushFinalDeserialize()
	{
		finalDeserializeStack_.Push(finalDeserializer_);
		finalDeserializer_ = [];
	}

	/// <summary>Runs the inner load's callbacks and goes back to the outer queue, even when one of them fails.</summary>
	public static void PopFinalDeserialize()
	{
		if (finalDeserializeStack_.Count == 0)
			return;
		try
		{
			ExecuteFinalDeserialize();
		}
		finally
		{
			finalDeserializer_ = finalDeserializeStack_.Pop();
		}
	}
}
