using System;
using zorva.vessa.ui;

namespace Proof;

/// <param name="Name">Of its picture.</param>
internal sealed record Scene(string Name, Action<Graphics> Draw);
