using System;

namespace zorva.framework.data;

/// <summary>The numbers of this column are those of balloons, which the sources name by their words.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BalloonsAttribute : Attribute;
