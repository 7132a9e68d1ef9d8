using Korvane.Tutorial;

namespace Pellox.Development;

public static class DummyRequestTask
{
    /// <summary>Answers from a file among the assets, and changes no entity. The request only fixes the answer's type.</summary>
    public static TutorialCommonTask<TResponse> ToDummyTask<TRequest, TResponse>(this IRequest<TRequest, TResponse> _, string filePath)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse> => new(filePath);
}

/// <summary>Shows what a canned answer holds.</summary>
public sealed class SampleDummyRequest : Component
{
    public void Ask()
    {
        var request = new UnitOpenUnitRequest();
        var path = TutorialRequestTask.PathOf(request, $"{TutorialStepType.MemberOpen1}", Locale.Current.LanguageShort);
        request.ToDummyTask(path).OnResponse(Show).AddToTaskQueue();
    }

    static void Show(UnitOpenUnitResponse answer) =>
        ComponentLocator.GetOrNull<CommonToast>()?.RequestDisplay(new($"unit_id: {answer.updated_unit.character.unit_id}"));
}
