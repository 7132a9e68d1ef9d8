/*
 * Keeps a short text log of scene loads, view changes and view transitions. OnCreated subscribes
 * to broker messages and to the static events of ViewDirector, and their handlers end in Add,
 * which puts the entry on top of one shared buffer. OnStart adds a page showing that buffer to the
 * debug book, if there is one. OnDestroyed takes the static handlers off by hand, while the broker
 * subscriptions are tied to this component by AddTo.
 */
using System.Text;
using Pellox.SceneLoaders.Messages;

namespace Pellox.Development;

/// <summary>The book's page of the latest moves between scenes and views, newest first.</summary>
public sealed class TransitionLogger : Component
{
    const int BufferMaxLength = 600;

    readonly StringBuilder buffer = new();
    /// <summary>
    /// Follows whether the page is selected. Entries are logged either way, but the request to
    /// redraw is sent only while this is true.
    /// </summary>
    bool isNeedPublishMessage;
    double sceneTime;
    double viewTime;

    protected override void OnCreated()
    {
        Note<LoaderStarted>(started =>
        {
            sceneTime = Time.Real;
            return $"OnSceneLoaderStarted@{started.CurrentScene} >>> {started.NextScene}";
        });
        Note<Finished>(finished => $"OnSceneLoaderFinished@{finished.NextScene}\n time:{Time.Real - sceneTime:0.###}");
        Note<ViewEnter>(message => $"ViewEnter@{message.View.Name}");
        Note<ViewPause>(message => $"ViewPause@{message.View.Name}");
        Note<ViewResume>(message => $"ViewResume@{message.View.Name}");
        Note<ViewExit>(message => $"ViewExit@{message.View.Name}");
        ViewDirector.OnBeginTransition += OnBeginTransition;
        ViewDirector.OnEndTransition += OnEndTransition;
    }

    protected override void OnStart() => ComponentLocator.GetOrNull<DebugBook>()?.AddPage(new("遷移ログ", () => buffer.ToString().TrimEnd())
    {
        OnSelect = () => isNeedPublishMessage = true,
        OnUnSelect = () => isNeedPublishMessage = false,
    });

    protected override void OnDestroyed()
    {
        ViewDirector.OnBeginTransition -= OnBeginTransition;
        ViewDirector.OnEndTransition -= OnEndTransition;
    }

    void OnBeginTransition()
    {
        viewTime = Time.Real;
        Add("OnBeginTransition");
    }

    void OnEndTransition() => Add($"OnEndTransition time:{Time.Real - viewTime:0.###}");

    void Note<T>(Func<T, string> describe) => Broker.Default.Receive<T>().Subscribe(message => Add(describe(message))).AddTo(this);

    void Add(string entry)
    {
        buffer.Insert(0, '\n').Insert(0, entry);
        // A length of 650 removes 50 characters from index 599 on. That leaves 600, with the last
        // character, the newline that closes the oldest entry, still in place.
        if (buffer.Length > BufferMaxLength)
            buffer.Remove(BufferMaxLength - 1, buffer.Length - BufferMaxLength);
        if (isNeedPublishMessage)
            Broker.Default.Publish(new UpdateDebugPageViewText());
    }
}
