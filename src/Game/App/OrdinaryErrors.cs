namespace Dusmere.Game;

/// <summary>What ordinary play logs as an error although nothing is wrong. Every other error fails a test, a picture or a script.</summary>
public static class OrdinaryErrors
{
    public static readonly string[] All =
    [
        // A hero's record is made.
        "Init chapter ",

        // A card goes on striking the hero whom it has felled; another draws by a buff that is not there.
        "玩家Hp已经小于0",
        "draw card num : 0",

        // The cloud is asked before anything was uploaded.
        "云存档下载失败,msg:" + FolderCloudService.NoBackup,
    ];
}
