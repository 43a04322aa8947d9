namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Stands in for an object whose template is still being loaded, and puts the content inside when it comes.</summary>
public sealed class ObjectAgent : Component
{
    private Pool? pool;
    private Action<SceneObject>? onLoadAction;

    public bool IsLoaded { get; set; }

    /// <summary>Gives the pool's template up as soon as the content has come.</summary>
    public bool LaterDestroy { get; set; }

    /// <summary>The content, a child of this object.</summary>
    public SceneObject? Content { get; set; }

    public void Init(Pool pool)
    {
        this.pool = pool;
        pool.OnObjectLoaded += OnObjectLoaded;
    }

    /// <summary>Calls back with the content, now or when it comes.</summary>
    public void SetOnLoadAction(Action<SceneObject> onload)
    {
        if (IsLoaded && Content is not null)
        {
            onload(Content);
        }
        else
        {
            onLoadAction = onload;
        }
    }

    protected override void OnDestroyed() => Leave();

    private void OnObjectLoaded(ICopySource? content)
    {
        IsLoaded = true;
        var from = pool;
        Leave();
        if (content is null)
        {
            Object.Destroy();
            return;
        }

        var made = content.Copy(Object);
        made.Name = content.Name;
        made.LocalPosition = Vector3.Zero;
        made.LocalRotation = Quaternion.Identity;
        made.LocalScale = Vector3.One;
        Content = made;
        onLoadAction?.Invoke(made);
        if (LaterDestroy)
        {
            from?.UnspawnPrefab();
        }
    }

    private void Leave()
    {
        if (pool is not null)
        {
            pool.OnObjectLoaded -= OnObjectLoaded;
            pool = null;
        }
    }
}
