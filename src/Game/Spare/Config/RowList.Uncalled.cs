/*
 * Hands out the list of unknown fields itself, creating and keeping an empty one only on request.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

public partial class RowList<TRow>
{
    public List<byte>? GetExtensionObject(bool createIfMissing) => createIfMissing ? UnknownFields ??= [] : UnknownFields;
}
