using System;

namespace zorva.framework.data;

/// <summary>This last column takes all cells that are left in a line, with a text in each.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AllTextsAttribute : Attribute;
