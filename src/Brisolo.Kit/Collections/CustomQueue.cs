/*
 * Wraps a linked list whose first node is the next to leave, so adding at either end and taking
 * from the front cost the same at any length.
 */
namespace Vantrel.Util;

/// <summary>A queue that also takes items at its front.</summary>
public sealed class CustomQueue<T>
{
    readonly LinkedList<T> list = [];

    public int Count => list.Count;

    public void Enqueue(T item) => list.AddLast(item);

    public void EnqueueFront(T item) => list.AddFirst(item);

    public T Dequeue()
    {
        if (list.First is not { } front)
            throw new InvalidOperationException("Queue is empty");
        list.RemoveFirst();
        return front.Value;
    }
}
