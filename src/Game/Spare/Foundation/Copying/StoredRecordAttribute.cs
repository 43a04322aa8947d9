namespace Dusmere.Game;

using System;

/// <summary>Lets <see cref="UtilDeepCopy"/> write and read a class. It keeps all fields but delegates.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct, Inherited = false)]
public sealed class StoredRecordAttribute : Attribute;
