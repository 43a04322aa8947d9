namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

// A bundle goes when its last user lets go: at once, or after a time in which a new request still finds it.
public sealed partial class AssetBundleManager : IFixedStepHook
{
    private const float SecondsOfStep = 0.02f;

    private readonly List<AssetBundleInfo> m_DelayUnloadBundles = [];
    private readonly HashSet<string> RetainBundleList = [];

    /// <summary>The bundle with this file name stays, also without a user.</summary>
    public void AddRetainBundleName(string bundlename) => RetainBundleList.Add(bundlename);

    /// <summary>For a record without users; false when it is retained. Those of the interface never run out.</summary>
    public bool Unload(AssetBundleInfo bundle, bool delay)
    {
        if (RetainBundleList.Contains(bundle.name))
        {
            return false;
        }

        if (!delay)
        {
            ImmediateUnload(bundle);
        }
        else if (!bundle.name.StartsWithFast("ui/") && !m_DelayUnloadBundles.Contains(bundle))
        {
            m_DelayUnloadBundles.Add(bundle);
        }

        return true;
    }

    public void ImmediateUnload(AssetBundleInfo bundle, bool withTakenObjects = false)
    {
        // The name may stand for a newer record by now.
        if (m_AllBundles.GetValueOrDefault(bundle.name) == bundle)
        {
            m_AllBundles[bundle.name] = null;
        }

        m_DelayUnloadBundles.Remove(bundle);
        bundle.ImmediateUnload(withTakenObjects);
    }

    /// <summary>Unloads a bundle whoever uses it, with everything that was taken from it.</summary>
    public void UnloadBundle(string bundlerName)
    {
        if (m_AllBundles.GetValueOrDefault(bundlerName) is { } bundle)
        {
            ImmediateUnload(bundle, withTakenObjects: true);
            bundle.ReleaseDependencies();
        }
    }

    public void UnloadBundles(List<string> removeList) => removeList.ForEach(UnloadBundle);

    public void OnFixedStep()
    {
        for (int i = m_DelayUnloadBundles.Count - 1; i >= 0; i--)
        {
            if (m_DelayUnloadBundles[i] is { refCount: 0 } unused && (unused.LifeTime -= SecondsOfStep) < 0)
            {
                ImmediateUnload(unused);
            }
        }
    }

    protected override void OnDestroyed()
    {
        foreach (var bundle in m_AllBundles.Values)
        {
            bundle?.ImmediateUnload();
        }

        isReady = false;
    }
}
