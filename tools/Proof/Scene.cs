using System;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Proof;

/// <param name="Name">Of its picture.</param>
/// <param name="Open">Adds widgets to its screen; null for none.</param>
internal sealed record Scene(string Name, Action<Graphics> Draw, Action<ZvFormBase>? Open = null);
