using System;

namespace zorva.vessa.util;

/// <summary>An archive doesn't have the form that its user needs.</summary>
public class JarFormatException : Exception;
