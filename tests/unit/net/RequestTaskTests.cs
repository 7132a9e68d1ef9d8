using Pellox.Common;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class RequestTaskTests : ServicesTest
{
    readonly List<string> heard = [];

    public RequestTaskTests()
    {
        Services.Content.Version = "7";
        RefreshSession();
    }

    static TaskQueue Queue => ComponentLocator.Get<TaskQueue>();

    [Fact]
    public void AFailedRequestHoldsTheQueueUntilItsRetrySucceeds()
    {
        var task = Fail("500");
        Assert.Equal(WebApiResult.ServerError, ((ApiRequestTaskProperty)task.TaskProperty).ResultType);

        Queue.Retry();
        RunUntil(() => !Queue.HasTasks());
        Assert.Equal(["7"], heard);
    }

    [Theory]
    [InlineData("UniqueHandle", new[] { "error", "given up" })]
    [InlineData("Signup", new[] { "error" })]
    public void AKnownErrorReachesTheSenderOnce(string logic, string[] expected)
    {
        var error = new ErrorMessageApiRequestTask(GameData.Use(("Error", $"Logic\n{logic}")).Error[0]);
        Fail("Korvane.Item.Error");

        Broker.Default.Publish(error);
        Broker.Default.Publish(error);
        Assert.Equal(expected, heard);
    }

    APIRequestTask<EnvironmentRequest, EnvironmentResponse> Fail(string fault)
    {
        Services.Faults.Add($"/api/environment/={fault}:1");
        var task = new EnvironmentRequest().ToTask()
            .OnResponse(response => heard.Add(response.dlc_ver), _ => heard.Add("error"), () => heard.Add("given up"))
            .AddToTaskQueue();
        RunUntil(Queue.HasFailureTask);
        return task;
    }
}
