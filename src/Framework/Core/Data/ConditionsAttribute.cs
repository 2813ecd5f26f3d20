using System;

namespace zorva.framework.data;

/// <summary>The scripts of this column are lists of conditions, not of actions.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConditionsAttribute : Attribute;
