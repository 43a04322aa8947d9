namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public sealed partial class TalentManager
{
    /// <summary>Those that it has learnt, in that order.</summary>
    public List<TalentInfo> UnlockTalentInfo(JobData job) =>
        Placed(job.TalentId.Select(ConfigureManager.Instance.GetTalentConfig).OfType<TalentConfig>(), job);
}
