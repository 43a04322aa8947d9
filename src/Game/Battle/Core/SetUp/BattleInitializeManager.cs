namespace Dusmere.Game;

/// <summary>The object of the battle scene that builds the battle when the scene is entered, and ends it with the scene.</summary>
public sealed partial class BattleInitializeManager : RefSingleton<BattleInitializeManager>
{
    private readonly EventSubscriptions listening = new(EventCenter.instance);
    private bool isInit;

    /// <summary>Otherwise the monster's round comes first. The tutorial sets these switches, and sets them back.</summary>
    public static ref bool isPlayerRoundFirst => ref BattleSwitches.Instance.IsPlayerRoundFirst;

    /// <summary>The monster's opening deck is shuffled; otherwise its cards come in the order of the table.</summary>
    public static ref bool isMonsterRandomInitCard => ref BattleSwitches.Instance.IsMonsterRandomInitCard;

    public static ref bool isPlayerRandomInitCard => ref BattleSwitches.Instance.IsPlayerRandomInitCard;

    public BattleState battleState => dataCenter.IsSetUp ? dataCenter.BattleInfo.state : BattleState.BattleEnd;

    private static BattleDataCenter dataCenter => BattleDataCenter.Instance;

    public void init()
    {
        if (isInit || dataCenter.Fight.isJustCheckBattleCalculate)
        {
            return;
        }

        isInit = true;
        LogTime.LogStepTime("Battle init()");
        BattleBootstrap.Build(dataCenter);
        LogTime.LogStepTime("BattleEventBattleInited Raised");
        Debug.Log("#Guide# BattleEventBattleInited!");
    }

    public void OnOutBattle() => dataCenter.Stage.ExitBattle();

    protected override void OnCreated()
    {
        listening.Add<EnterBattleSceneEvent>(_ => init());
        listening.Add<ExitBattleSceneEvent>(_ => OnOutBattle());
        listening.Add<BattleEventBattleEnd>(OnBattleEnd);
    }

    protected override void OnDestroyed()
    {
        StopwatchManager.Instance.ClearAllWatch();
        listening.RemoveAll();
        BattleBootstrap.TearDown(dataCenter);
    }

    private void OnBattleEnd(BattleEventBattleEnd e) => ArchivingManager.Instance.deleteArchive();
}
