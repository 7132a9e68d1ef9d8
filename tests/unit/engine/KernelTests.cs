/*
 * Tests the engine's core: the life of nodes, scene loads, routines, messages, timers, state
 * machines and the masking of secrets in the log. Components and callbacks write words into the
 * shared list heard, and Heard joins and clears it, so each comparison covers only what happened
 * since the last one. Where the result of Heard is not used, the call throws away the words of the
 * set-up.
 */
using R3;

namespace Korvane.Tests.Engine;

public sealed class KernelTests : EngineTest
{
    readonly List<string> heard = [];

    [Fact]
    public void ASceneIsCreatedChildrenFirstThenEnabledAndHiddenInReverse()
    {
        Scenes.Source = _ =>
        {
            var root = Named(Node.Detached("screen"));
            Named(new Node("widget", root));
            // Hidden before the scene comes to life, this node is not even created. The template
            // added next is left out too.
            Named(new Node("hidden", root)).SetActive(false);
            Named(Node.Detached("prototype", isTemplate: true)).SetParent(root);
            var listener = new Node("listener", root);
            // This one is inactive as well, but CreatedAtLoad on its class has it created with the
            // scene, though neither enabled nor started.
            listener.Add(new EarlyRecorder(heard));
            listener.SetActive(false);
            return Job.Completed(root);
        };
        var load = Scenes.Load("Town");
        Headless.Step();
        Assert.Equal("widget created, listener created, screen created, widget on, screen on, widget start, screen start", Heard());

        load.Result!.Roots[0].SetActive(false);
        Assert.Equal("screen off, widget off", Heard());
    }

    [Fact]
    public void ASingleLoadWaitsForItsActivationAndSparesSurvivors()
    {
        var (old, survivor) = (Named(new Node("old")), new Node("survivor"));
        survivor.SurviveSceneLoads();
        Scenes.Source = name => Job.Completed(Named(Node.Detached(name)));
        var load = Scenes.Load("new");
        // This holds the load between loaded and done, and until it is allowed the old scene stays
        // whole.
        load.AllowActivation = false;
        Headless.Step(3);
        Assert.True(load.IsLoaded && !load.IsDone && old.IsAlive());

        Heard();
        load.AllowActivation = true;
        Headless.Step();
        Assert.Equal("old off, old destroyed, new created, new on, new start", Heard());
        Assert.True(survivor.IsAlive());
    }

    [Fact]
    public void WhatIsDestroyedIsSilentAtOnceAndSaysItsLastWordsAtTheEndOfTheFrame()
    {
        var parent = new Node("parent");
        var widget = new Node("widget", parent).Add(new Recorder(heard));
        // This destroys the widget in the middle of a publish. The next subscriber is tied to the
        // widget by AddTo and must no longer be called, and the timer must not fire at the next
        // step.
        Broker.Default.Subscribe<int>(_ => widget.Node.Destroy());
        Broker.Default.Subscribe<int>(_ => heard.Add("message")).AddTo(widget);
        Timers.After(0, () => heard.Add("timer")).AddTo(widget);
        Heard();

        Broker.Default.Publish(1);
        Assert.False(widget.IsAlive());
        Assert.Empty(parent.Children);
        Assert.Equal("", Heard());
        // The node has already left its parent, but OnDisabled and OnDestroyed run only in this
        // step.
        Headless.Step();
        Assert.Equal("widget off, widget destroyed", Heard());
    }

    [Fact]
    public void NestedRoutinesCostNoFrameAndUnwindInnermostFirst()
    {
        // The host's Recorder gets a list of its own, so that its events do not mix with what the
        // routines say.
        var host = new Node("host").Add(new Recorder([]));
        var routine = host.StartRoutine(Outer());
        // Both words are heard before any step: the routine that ends at once and the start of the
        // next one cost no frame.
        Assert.Equal("instant, inner", Heard());

        // Disabling the host stops the whole chain, and the finally blocks run from the inside
        // out.
        host.Node.SetActive(false);
        Assert.Equal("inner finally, outer finally", Heard());
        Assert.False(routine.IsRunning);

        IEnumerator Outer()
        {
            try
            {
                yield return Instant();
                yield return Inner();
            }
            finally { heard.Add("outer finally"); }
        }

        IEnumerator Instant()
        {
            heard.Add("instant");
            yield break;
        }

        IEnumerator Inner()
        {
            try
            {
                heard.Add("inner");
                yield return Wait.Seconds(1);
            }
            finally { heard.Add("inner finally"); }
        }
    }

    [Fact]
    public void ARoutineThatStopsItselfFinishesItsStepAndAnErrorNeverReachesTheStarter()
    {
        var host = new Node("host").Add(new Recorder([]));
        var slot = new RoutineSlot();
        slot.Start(host, StopsItself());
        Headless.Step(2);
        // IsRunning is already true during the first step, before Start has returned. After Stop
        // the step still runs up to its yield, but the routine is not resumed.
        Assert.Equal("running: True, after stop", Heard());

        // Select is lazy, so the division by zero happens while the routine runs. The exception is
        // kept in Error and logged once instead of being thrown here.
        Assert.NotNull(host.StartRoutine(Enumerable.Range(0, 1).Select(zero => 1 / zero).GetEnumerator()).Error);
        Assert.Single(TakeErrors());

        IEnumerator StopsItself()
        {
            heard.Add($"running: {slot.IsRunning}");
            slot.Stop();
            heard.Add("after stop");
            yield return null;
            heard.Add("too far");
        }
    }

    [Fact]
    public void TheBrokerKeepsItsOrderThroughErrorsJoinersAndLeavers()
    {
        var broker = new Broker();
        IDisposable? leaver = null;
        broker.Subscribe<string>(_ =>
        {
            // This subscriber runs first. The leaver is gone before its turn, the joiner comes too
            // late for the message being sent, and the exception is logged while the subscriber
            // through Receive still hears it. A subscriber to object is not told of strings.
            leaver!.Dispose();
            broker.Subscribe<string>(_ => heard.Add("joiner"));
            throw new InvalidOperationException();
        });
        leaver = broker.Subscribe<string>(_ => heard.Add("leaver"));
        broker.Receive<string>().Subscribe(heard.Add);
        broker.Subscribe<object>(_ => heard.Add("base type"));

        broker.Publish("last");
        Assert.Equal("last", Heard());
        Assert.Single(TakeErrors());
        // PublishStrict lets the subscriber's exception through to the caller.
        Assert.Throws<InvalidOperationException>(() => broker.PublishStrict("strict"));
    }

    [Fact]
    public void TimersFollowTheirClockAndDoNotCatchUp()
    {
        Time.Scale = 0;
        Observable.Timer(TimeSpan.FromSeconds(1)).Subscribe(_ => heard.Add("scaled"));
        Timers.Every(1, () => heard.Add("unscaled"), Clock.Unscaled);
        // A single step of 10 covers ten periods of the unscaled timer, yet it fires once. At
        // scale 0 the scaled timer stands still.
        MainLoop.Step(10);
        Headless.Step(2);
        Assert.Equal("unscaled", Heard());

        Time.Scale = 4;
        // 0.3 * 4 = 1.2 scaled seconds, which passes the scaled timer's 1, while the unscaled one
        // is still short of its next second.
        Headless.Run(0.3f);
        Assert.Equal("scaled", Heard());
    }

    [Fact]
    public void AStateMachineMovesOnlyAtItsTickAndRefusesASecondEvent()
    {
        var machine = new StateMachine<List<string>>(heard);
        machine.AddTransition<Resting, Playing>(1);
        machine.SetStartState<Resting>();
        machine.Tick();
        // Event 2 has no transition from Resting. The second event 1 is refused because the first
        // is still waiting for a tick.
        Assert.Equal([false, true, false], [machine.Send(2), machine.Send(1), machine.Send(1)]);
        Assert.Equal("", Heard());
        machine.Tick();
        Assert.Equal("rest over, playing", Heard());
    }

    /// <summary>
    /// The first secret contains an escaped quote; masking that stopped there would let the b
    /// through. The header is masked to the end of its line, and the next line stays readable.
    /// </summary>
    [Theory]
    [InlineData("""{"secret_key":"a\"b","name":"Neri"}""", """{"secret_key":"***","name":"Neri"}""")]
    [InlineData("app://open?serial=AB12&id=3", "app://open?serial=***&id=3")]
    [InlineData("Authorization: das abc\nAccept: json", "Authorization: ***\nAccept: json")]
    public void SecretsNeverReachTheLog(string message, string logged)
    {
        Log.Error(message);
        Assert.Equal(logged, TakeErrors().Single().Message);
    }

    /// <summary>
    /// Returns the node and not the component, so that calls can be chained while a tree is built.
    /// </summary>
    Node Named(Node node) => node.Add(new Recorder(heard)).Node;

    string Heard()
    {
        var text = string.Join(", ", heard);
        heard.Clear();
        return text;
    }

    class Recorder(List<string> heard) : Component
    {
        protected override void OnCreated() => heard.Add($"{Node.Name} created");
        protected override void OnEnabled() => heard.Add($"{Node.Name} on");
        protected override void OnStart() => heard.Add($"{Node.Name} start");
        protected override void OnDisabled() => heard.Add($"{Node.Name} off");
        protected override void OnDestroyed() => heard.Add($"{Node.Name} destroyed");
    }

    [CreatedAtLoad]
    sealed class EarlyRecorder(List<string> heard) : Recorder(heard);

    sealed class Resting : StateMachine<List<string>>.State
    {
        protected internal override void Exit() => Context.Add("rest over");
    }

    sealed class Playing : StateMachine<List<string>>.State
    {
        protected internal override void Enter() => Context.Add("playing");
    }
}
