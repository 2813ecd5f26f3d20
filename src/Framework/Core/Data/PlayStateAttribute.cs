using System;

namespace zorva.framework.data;

/// <summary>
/// This field of a row class and those behind it have no column in the table: they change during play. Stands at the first of
/// them.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PlayStateAttribute : Attribute;
