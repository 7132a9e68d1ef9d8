namespace Pellox.Common.Chat;

public sealed record StampCategoryModel(int CategoryId, int StampResourceId)
{
    public bool IsHistoryCategory => CategoryId == ChatStampWindow.RecentPostCategory;
}

public sealed record StampModel(int Id, string Name, int StampResourceId, string Description, bool HasStampItem);

/// <param name="IsRequestToVessa">It is meant for the chat of the guild war, not for the Town's.</param>
public readonly record struct SubmitChatStamp(int StampId, bool IsRequestToVessa);
