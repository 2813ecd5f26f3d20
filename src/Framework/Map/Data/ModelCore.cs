using System;
using System.Collections.Generic;

namespace zorva.framework.map.data;

/// <summary>What the map knows of a model.</summary>
public class ModelCore
{
	private static readonly Dictionary<string, List<ModelCore>> data_ = [];

	public readonly string folder_;

	/// <summary>The class that extends the model's buildings; null for none.</summary>
	public Type typeExtension_;

	public ModelCore(string folder) => folder_ = folder;

	/// <summary>The models of a map folder, by id. Null where there is none.</summary>
	public static List<ModelCore> Data(string folder)
	{
		if (!data_.TryGetValue(folder, out List<ModelCore> models))
			data_[folder] = models = [];
		return models;
	}
}
