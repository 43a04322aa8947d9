namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using Dusmere.Engine;
using SkiaSharp;

/// <summary>One bundle, text, row of bytes or picture that is loaded or on its way, and how many use it.</summary>
public sealed class AssetBundleInfo
{
    /// <summary>Seconds for which a bundle stays after a release with delay.</summary>
    public const float CacheTime = 30;

    private readonly WorkItem? request;

    public AssetBundleInfo(string path, AssetBundleType type, Func<byte[]> read, bool inBackground)
    {
        (name, this.type) = (path, type);
        if (inBackground)
        {
            request = GameContext.Current.Get<WorkerPool>().Start(() => Fill(read));
        }
        else
        {
            Fill(read);
        }
    }

    public string name { get; set; }

    public AssetBundleType type { get; }

    public AssetBundle? assetBundle { get; private set; }

    public string? text { get; private set; }

    public byte[]? bytes { get; private set; }

    public Sprite? texture { get; private set; }

    /// <summary>Why it is done and yet holds nothing.</summary>
    public string? error { get; private set; }

    /// <summary>One entry for each request that holds one of the bundles which this one needs.</summary>
    public List<AssetBundleInfo> Dependencies { get; } = [];

    public float LifeTime { get; internal set; } = CacheTime;

    public int refCount
    {
        get;
        internal set => (field, LifeTime) = (value, CacheTime);
    }

    public bool isDone => request is not { IsDone: false, IsCancelled: false } && Dependencies.TrueForAll(static needed => needed.isDone);

    public float progress => isDone ? 1 : 0;

    /// <summary>One user lets go; with the last, the bundle does, and lets go of those that it needs.</summary>
    public void Unload(bool delay)
    {
        if (refCount < 1 || --refCount > 0)
        {
            return;
        }

        if (AssetBundleManager.Instance.Unload(this, delay))
        {
            ReleaseDependencies();
        }
        else
        {
            refCount = 1;
        }
    }

    /// <summary>Drops what it holds, whoever still uses it.</summary>
    public void ImmediateUnload(bool withTakenObjects = false)
    {
        // A worker must not fill it afterwards.
        if (request?.Cancel() == false)
        {
            request.Finish();
        }

        assetBundle?.Unload(withTakenObjects);
        (assetBundle, text, bytes, texture) = (null, "", null, null);
    }

    internal void ReleaseDependencies()
    {
        Dependencies.ForEach(static needed => needed.Unload(delay: true));
        Dependencies.Clear();
    }

    private void Fill(Func<byte[]> read)
    {
        try
        {
            byte[] file = read();
            switch (type)
            {
                case AssetBundleType.Text:
                    text = Encoding.UTF8.GetString(file);
                    break;
                case AssetBundleType.Bytes:
                    bytes = file;
                    break;
                case AssetBundleType.Texture:
                    var image = SKImage.FromEncodedData(file) ?? throw new IOException("It is no picture.");
                    var whole = SKRect.Create(image.Width, image.Height);
                    texture = new Sprite(Path.GetFileNameWithoutExtension(name), image, whole, image.Width, image.Height);
                    break;
                default:
                    assetBundle = AssetBundle.Read(file) ?? throw new IOException("It is no bundle.");
                    break;
            }
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            error = failure.Message;
        }
    }
}
