namespace Dusmere.Game;

public sealed partial class CloudStoreManager
{
    public void ClearData() => Interface?.ClearAllKey();
}
