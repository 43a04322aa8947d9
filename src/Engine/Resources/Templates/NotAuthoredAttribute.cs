namespace Dusmere.Engine;

using System;

/// <summary>Keeps a public member out of templates and copies: it belongs to the running object alone.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class NotAuthoredAttribute : Attribute;
