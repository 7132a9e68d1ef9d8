/*
 * Checks the order in which the task queue starts, retries, finishes and abandons its tasks.
 * FakeTask writes each call it gets into the shared list heard, which the tests compare with the
 * expected sequence. The queue moves on only while frames are stepped, and a failed task holds it
 * until Retry or ClearFailureTask is called.
 */
namespace Korvane.Tests;

public sealed class TaskQueueTests : EngineTest
{
    readonly List<string> heard = [];

    static TaskQueue Queue => TaskQueue.Current;

    [Fact]
    public void WaterfallHoldsTheQueueAtAFailureAndResumesThere()
    {
        // After the retry the waterfall goes on at b: a does not start again, and c waits until b
        // has succeeded.
        new WaterfallTask([Make("a"), Make("b", failures: 1), Make("c")]).AddToTaskQueue().Then(_ => heard.Add("then"));
        Headless.Step(10);
        Assert.True(Queue.HasFailureTask());
        Queue.Retry();
        RunUntil(() => !Queue.HasTasks());
        Assert.Equal(["a starts", "a succeeds", "b starts", "b retries", "b succeeds", "c starts", "c succeeds", "then"], heard);
    }

    /// <summary>
    /// The exception comes from Execute itself, from the second member of a waterfall or from a
    /// running routine; each way must log one error and leave a failure that can be dropped.
    /// </summary>
    [Theory]
    [InlineData("execute")]
    [InlineData("waterfall")]
    [InlineData("routine")]
    public void TaskThatThrowsFailsAndCanBeDropped(string where)
    {
        ITask broken = new FakeTask("broken", [], 0) { Throws = true };
        Queue.Add(where switch
        {
            "execute" => broken,
            "waterfall" => new WaterfallTask([new SentinelTask(() => { }), broken]),
            _ => new RoutineTask(Throwing()),
        });
        Queue.Add(Make("next"));
        RunUntil(Queue.HasFailureTask);
        Assert.Single(TakeErrors());
        Queue.ClearFailureTask();
        RunUntil(() => heard.Contains("next succeeds"));
    }

    [Fact]
    public void ClearingTellsEveryTaskThatHasNotSucceeded()
    {
        // Clears the queue from within a running task, while the others wait. The waterfall has to
        // tell both its members, and being important does not spare c.
        new SentinelTask(Queue.Clear).AddToTaskQueue();
        new WaterfallTask([Make("a"), Make("b")]).AddToTaskQueue();
        Make("c").AddToTaskQueue(TaskAttributes.Important);
        Assert.True(Queue.HasTasks(TaskAttributes.Important));
        Headless.Step(5);
        Assert.Equal(["a is abandoned", "b is abandoned", "c is abandoned"], heard);
    }

    [Fact]
    public void StashedQueueComesBackWhenTheLiveOneIsIdle()
    {
        Queue.Add(Make("a"));
        Queue.Add(Make("b"));
        // One frame starts a, but its success is not reported yet when the queue is stashed.
        Headless.Step();
        Queue.StashQueue();
        Queue.Add(Make("c"));
        // Asked for while c is still waiting, so the stashed tasks return only after c is done,
        // and a finishes without starting twice.
        Queue.PopStashedQueue();
        Headless.Step(10);
        Assert.Equal(["a starts", "c starts", "c succeeds", "a succeeds", "b starts", "b succeeds"], heard);
    }

    static IEnumerator Throwing()
    {
        // Puts the exception into the second step, after the routine has begun.
        yield return null;
        throw new InvalidOperationException();
    }

    FakeTask Make(string name, int failures = 0) => new(name, heard, failures);

    /// <summary>
    /// Succeeds once the attempts exceed the given failures: with 1, Execute gives 1 &gt; 1, a
    /// failure, and Retry gives 2 &gt; 1, a success.
    /// </summary>
    sealed class FakeTask(string name, List<string> heard, int failures) : ITask
    {
        int attempts;

        public bool Throws { get; init; }
        public bool IsDone => attempts > 0;
        public TaskResult TaskResult => attempts > failures ? TaskResult.Success : TaskResult.Failure;

        /// <summary>
        /// The exception is thrown before Attempt is entered, so nothing is counted or heard and
        /// IsDone stays false.
        /// </summary>
        public void Execute() => Attempt(Throws ? throw new InvalidOperationException() : "starts");
        public void Retry() => Attempt("retries");
        public void OnSuccess() => heard.Add($"{name} succeeds");
        public void OnAbandoned() => heard.Add($"{name} is abandoned");

        void Attempt(string how)
        {
            attempts++;
            heard.Add($"{name} {how}");
        }
    }
}
