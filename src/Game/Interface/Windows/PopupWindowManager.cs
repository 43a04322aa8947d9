namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// Opens, stacks and closes the windows of the game. Each window lies on a canvas of its own, on a camera layer of its own
/// above the one below, so that the cameras draw only what the top of the stack leaves visible.
/// </summary>
public sealed partial class PopupWindowManager : BehaviourSingleton<PopupWindowManager>
{
    public const int SORT_LAYER_INC = 30;
    public const int MAINUI_LAYER = 15;
    public const int GUIDE_LAYER = 30;
    public const int TIPS_LAYER = 31;

    private const int FirstLayer = 16;
    private const int SceneLayers = 0x7FFF;
    private const string TemplateFolder = "UI/Prefab/";

    private readonly List<WindowRootCanvas> windowsStack = [];
    private bool hasNewWindow;

    /// <summary>Blocks the back key while a card is shown large.</summary>
    public bool isShowCardDetail { get; set; }

    /// <summary>Blocks the back key while the game waits for something or settles a battle.</summary>
    public bool closeBackKey { get; set; }

    public bool forceHideMainUI { get; set; }

    public bool isAnyWindowShowing { get; private set; }

    /// <summary>Camera layer of the next window.</summary>
    public int maxLayer => windowsStack.Count == 0 ? FirstLayer : Math.Min(windowsStack[^1].Object.Layer + 1, GUIDE_LAYER - 1);

    /// <summary>Sorting order of the next window.</summary>
    public int maxSortLayer => windowsStack.Count == 0 ? 0 : windowsStack[^1].canvas!.Order + SORT_LAYER_INC;

    /// <summary>Whether windows and screens leave the back key alone just now.</summary>
    public bool IsBackKeyBlocked => isShowCardDetail || closeBackKey || AntiAddictionManager.Instance.PauseCountTime;

    public int Count
    {
        get
        {
            DropDestroyed();
            return windowsStack.Count;
        }
    }

    /// <summary>
    /// Opens a window and returns it before its started-hook, so that the caller can set its fields; none when it has no template.
    /// </summary>
    public T? showPopupWindow<T>() where T : Window => Open(typeof(T)) as T;

    public Window? showPopupWindow(Type type) => Open(type);

    public void showPopupWindow<T>(Action<T> aCallBack) where T : Window
    {
        if (showPopupWindow<T>() is { } window)
        {
            aCallBack(window);
        }
    }

    /// <summary>Reads what a window is made of, so that it opens at once later.</summary>
    public static void ReadTemplate(Type type)
    {
        if (UIExtern.getPrefabPath(type) is { } path)
        {
            FindTemplate(path);
        }
    }

    /// <summary>Closes the top window, or all of them.</summary>
    public void HidePopupWindow(bool popToRoot)
    {
        DropDestroyed();
        int from = popToRoot ? 0 : Math.Max(windowsStack.Count - 1, 0);
        CloseRange(from, windowsStack.Count - from, popToRoot);
    }

    /// <summary>Closes one window of the stack; nothing when it is not there any more.</summary>
    public void Close(Window window)
    {
        DropDestroyed();
        int index = windowsStack.FindIndex(root => root.Window == window);
        if (index >= 0)
        {
            CloseRange(index, 1, popToRoot: false);
        }
        else if (tipsWindow.IsAlive() && tipsWindow.Window == window)
        {
            HideTipsWindow();
        }
    }

    /// <summary>Whether a window is on the stack.</summary>
    public bool IsOpen(Window window) => windowsStack.Exists(root => root.Window == window);

    /// <summary>The window on top, made visible; none on an empty stack.</summary>
    public Window? GetTopWindow()
    {
        DropDestroyed();
        if (windowsStack.Count == 0)
        {
            return null;
        }

        windowsStack[^1].Object.SetActive(true);
        return windowsStack[^1].Window.OrNone();
    }

    /// <summary>The open window of a class nearest to the top, or none.</summary>
    public T? Find<T>() where T : Window
    {
        DropDestroyed();
        for (int i = windowsStack.Count - 1; i >= 0; i--)
        {
            if (windowsStack[i].Window is T { IsDestroyed: false } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>Decides which layers the cameras draw. Everything below the topmost opaque window is left out.</summary>
    public void UpdateCameraCullingMask()
    {
        DropDestroyed();
        bool hidesMainUI = forceHideMainUI;
        int start = 0;
        for (int i = windowsStack.Count - 1; i >= 0; i--)
        {
            if (windowsStack[i].Window.OrNone() is not { } window)
            {
                continue;
            }

            hidesMainUI = forceHideMainUI || !window.IsOverlayMainUI();
            if (window.IsOpaque())
            {
                start = windowsStack[i].Object.Layer;
                break;
            }
        }

        uint mask = 0;
        int last = windowsStack.Count == 0 ? MAINUI_LAYER : windowsStack[^1].Object.Layer;
        for (int layer = start; layer <= last; layer++)
        {
            if (!(hidesMainUI && layer == MAINUI_LAYER))
            {
                mask |= 1u << layer;
            }
        }

        if (windowsStack.Count > 0 && windowsStack[^1].Window.OrNone() is { } top)
        {
            mask |= top.isHideSecene ? 0 : (uint)SceneLayers;
            mask |= top.isHideMainUI ? 0 : 1u << MAINUI_LAYER;
        }

        mask |= (1u << GUIDE_LAYER) | (1u << TIPS_LAYER);
        var scene = Camera.Main;
        if (UICanvasCamera.uiCamera is { } ui)
        {
            ui.Mask = mask & ~(uint)SceneLayers;
            mask &= SceneLayers;
        }

        scene?.Mask = mask;

        if (GameLoop.Current.Scenes.Find<MainUI>() is { } main && main.Object.GetAbove<Canvas>() is { } canvas)
        {
            canvas.TakesPointer = !hidesMainUI;
        }
    }

    protected override void OnCreated()
    {
        // After the input has told its news and before any other hook: one press then has one taker.
        _ = Input.Current;
        Object.Loop.BeforeHooks += OfferBackKey;
        Object.Loop.BeforeDraw += ShowNewWindow;
    }

    protected override void OnDestroyed()
    {
        Object.Loop.BeforeHooks -= OfferBackKey;
        Object.Loop.BeforeDraw -= ShowNewWindow;
    }

    private static Template? FindTemplate(string subPath)
    {
        string path = TemplateFolder + subPath;
        if (Templates.Current.Find(path) is { } template)
        {
            return template;
        }

        Debug.LogErrorFormat("UIPrefab [{0}] can not found!", path);
        return null;
    }

    private Window? Open(Type type)
    {
        if (UIExtern.getPrefabPath(type) is not { } path)
        {
            Debug.Log("Cannot find prefab path = ");
            return null;
        }

        if (FindTemplate(path) is not { } template)
        {
            return null;
        }

        DropDestroyed();
        string name = type.Name;
        var root = CreateRootCanvas(name, maxLayer, "WindowsLayer", maxSortLayer);
        var made = template.Make(name, root.canvas!.Object);
        if (made.Get<Window>() is not { } window)
        {
            Debug.LogErrorFormat("{0} has no {1}", template.Path, name);
            root.Object.DestroyNow();
            return null;
        }

        if (windowsStack.Count > 0)
        {
            windowsStack[^1].Window.OrNone()?.OnPause();
        }

        AttachTopBar(window as PopupWindow);
        UIExtern.SetLayer(made, root.Object.Layer);
        UpdateWindowFXSortLayer(made, root.canvas.Order);
        Input.Current.Pointer.SpendClick();
        window.rootCanvas = root.canvas;
        root.Window = window;
        windowsStack.Add(root);
        hasNewWindow = true;
        UpdateWindowStatus();
        return window;
    }

    private static void UpdateWindowFXSortLayer(SceneObject window, int order)
    {
        foreach (var effect in window.GetAllBelow<UIAnimator>(includeHidden: true))
        {
            effect.LiftBy(order);
        }
    }

    private static void AttachTopBar(PopupWindow? window)
    {
        if (window is null || window.GetWindowTopBarType() is var type && type == WindowTopBar.None)
        {
            return;
        }

        string path = type == WindowTopBar.Resource ? "base/UIWindowTopBarRes" : "PopWindow/UIWindowTopBarTitle";
        var bar = FindTemplate(path)?.Copy(window.Object).Get<UIWindowTopBar>();
        window.titleBar = bar;
        if (bar is UIWindowTopBarTitle title)
        {
            window.SetTitle(window.GetTitle());
            title.goBackButton?.Object.SetActive(window.isBackButtonEnable);
            title.actionButton?.Object.SetActive(type is WindowTopBar.effects or WindowTopBar.ActionTitle);
        }
    }

    internal static WindowRootCanvas CreateRootCanvas(string name, int layer, string sortingLayer, int order)
    {
        var root = new SceneObject(name + "'s windowRoot") { Layer = layer };
        var canvas = root.Add<Canvas>();
        root.Add<AlphaGroup>();
        UIExtern.SetUICamera(canvas);
        canvas.SortingLayer = sortingLayer;
        canvas.Order = order;
        canvas.Place();
        var mark = root.Add<WindowRootCanvas>();
        mark.canvas = canvas;
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnRefreshCameraRenderLayer, layer);
        return mark;
    }

    private void CloseRange(int from, int count, bool popToRoot)
    {
        bool wasTop = from + count == windowsStack.Count;
        var closing = windowsStack.GetRange(from, count);
        windowsStack.RemoveRange(from, count);
        Input.Current.Pointer.SpendClick();
        if (wasTop && windowsStack.Count > 0 && windowsStack[^1].Window.OrNone() is { } next)
        {
            next.isOnPopToRoot = popToRoot;
            next.OnResume();
        }

        UpdateCameraCullingMask();
        UpdateWindowStatus();
        for (int i = closing.Count - 1; i >= 0; i--)
        {
            End(closing[i]);
        }

        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnRecoverRenderLayer);
    }

    private static void End(WindowRootCanvas root)
    {
        root.Object.SetActive(true);
        if (root.Window.OrNone() is { } window)
        {
            window.isOnPopToRoot = true;
            try
            {
                window.windowCloseListener?.Invoke();
                window.OnClosed();
            }
            catch (Exception failure)
            {
                EngineLog.Exception(failure, window);
            }
        }

        Veil.Lift(root.Object);
        root.Object.Destroy();
    }

    /// <summary>The cameras follow a new window only now: its opener has had its say on what it hides.</summary>
    private void ShowNewWindow()
    {
        if (hasNewWindow)
        {
            hasNewWindow = false;
            UpdateCameraCullingMask();
        }
    }

    private void UpdateWindowStatus()
    {
        bool showing = windowsStack.Count > 0 || forceHideMainUI;
        if (showing != isAnyWindowShowing)
        {
            isAnyWindowShowing = showing;
            TellWindowStatus();
        }
    }

    partial void TellWindowStatus();

    /// <summary>A scene change takes windows along without closing them.</summary>
    private void DropDestroyed() => windowsStack.RemoveAll(static root => !root.IsAlive());

    private void OfferBackKey()
    {
        if (!Input.Current.WentDown(Key.Escape) || Count == 0)
        {
            return;
        }

        if (PassCloudManager.Instance.IsPassing)
        {
            Input.Current.Take(Key.Escape);
            return;
        }

        int before = Count;
        for (int i = windowsStack.Count - 1; i >= 0; i--)
        {
            // A question that waits for its answer keeps the key from the windows behind it.
            if (windowsStack[i].Window.OrNone() is { } window && (!window.HearsBackKey || window.OnBackKey() || window is Dialog))
            {
                Input.Current.Take(Key.Escape);
                if (Count < before)
                {
                    AudioManager.Shot("Close");
                }

                return;
            }
        }
    }
}
