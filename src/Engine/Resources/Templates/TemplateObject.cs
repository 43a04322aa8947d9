namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>An object that a template would make: for tools that check content.</summary>
/// <param name="Path">Its name and those above it, each behind a slash.</param>
/// <param name="Components">The classes of its components.</param>
public sealed record TemplateObject(string Path, IReadOnlyList<Type> Components);
