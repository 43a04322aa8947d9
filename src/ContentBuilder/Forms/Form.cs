namespace Dusmere.ContentBuilder;

/// <summary>The written form of a cell: a single value, or parts between separators. Columns.txt explains the notation.</summary>
internal delegate Reading Form(string text, TableRow row);
